import {AuthenticationScreen} from '@/trovik/onboarding/common/authentication/AuthenticationScreen';
import {FixedDeclarationList} from '@/trovik/onboarding/common/authentication/FixedDeclarationList';
import {useRetailerAuthentication} from './useAuthenticationStep';

/** The retailer signs the application with a finger or a face. */
export function RetailerAuthentication() {
  const {authentication, declarations} = useRetailerAuthentication();
  return (
    <AuthenticationScreen authentication={authentication}>
      <FixedDeclarationList declarations={declarations} />
    </AuthenticationScreen>
  );
}
