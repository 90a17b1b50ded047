import {AuthenticationScreen} from '@/trovik/onboarding/common/authentication/AuthenticationScreen';
import {FixedDeclarationList} from '@/trovik/onboarding/common/authentication/FixedDeclarationList';
import {useFseAuthentication} from './useFseAuthentication';

/** The last step: four declarations, signed by finger or face. */
export function FseAuthentication() {
  const {declarations, authentication} = useFseAuthentication();
  return (
    <AuthenticationScreen authentication={authentication}>
      <FixedDeclarationList declarations={declarations} required />
    </AuthenticationScreen>
  );
}
