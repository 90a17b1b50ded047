import {AuthenticationScreen} from '@/trovik/onboarding/common/authentication/AuthenticationScreen';
import {FixedDeclarationList} from '@/trovik/onboarding/common/authentication/FixedDeclarationList';
import {useAgentAuthentication} from './useAuthenticationStep';

/** The agent confirms the application with a finger or a face. */
export function AjentAuthentication() {
  const {authentication, declarations} = useAgentAuthentication();
  return (
    <AuthenticationScreen authentication={authentication}>
      <FixedDeclarationList declarations={declarations} />
    </AuthenticationScreen>
  );
}
