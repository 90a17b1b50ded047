import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {LoginForm} from './LoginForm';
import {useLoginConsent} from './useLoginConsent';

/** Asks an applicant who holds a savings account or a wallet to have it closed. It relies on a login before it. */
export function LoginConsent({route: {params}}: ScreenProps<'LoginConsent'>) {
  const form = useLoginConsent(params.mobileNumber, params.existingAccountType);
  return <LoginForm mobileNumber={params.mobileNumber} {...form} />;
}
