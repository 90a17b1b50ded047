import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {LoginForm} from './LoginForm';
import {useLoginConsent} from './useLoginConsent';

/**
 * Asks an applicant who has a savings account or a wallet for the consent to close it. No screen opens this route; it
 * works only after a login.
 */
export function LoginConsent({route: {params}}: ScreenProps<'LoginConsent'>) {
  const form = useLoginConsent(params.mobileNumber, params.existingAccountType);
  return <LoginForm mobileNumber={params.mobileNumber} {...form} />;
}
