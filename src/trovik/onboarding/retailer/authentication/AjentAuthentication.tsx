import {AuthenticationScreen} from '@/trovik/onboarding/common/authentication/AuthenticationScreen';
import {FixedDeclarationList} from '@/trovik/onboarding/common/authentication/FixedDeclarationList';
import {useAgentAuthentication} from './useAuthenticationStep';

/** The agent vouches for the application. */
export function AjentAuthentication() {
  const {authentication, declarations} = useAgentAuthentication();
  return (
    <AuthenticationScreen authentication={authentication}>
      <FixedDeclarationList declarations={declarations} />
    </AuthenticationScreen>
  );
}
