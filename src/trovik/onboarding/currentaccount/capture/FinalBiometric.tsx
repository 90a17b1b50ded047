/*
 * Adds a consent row to the shared capture card and passes it the message about a refund as the
 * popup that ends the step. The state, the consent and the rules for a capture all come from the
 * hook.
 */
import {Column} from '@/shared/ui/layout';
import {ConsentRow} from '@/trovik/onboarding/common/consents/ConsentRow';
import {ErrorLines} from '../common/widgets/ErrorLines';
import {CaptureCard} from './CaptureCard';
import {useFinalBiometric} from './useFinalBiometric';

/** The customer's last authentication, after which the bank opens the account. */
export function FinalBiometric() {
  const {step, consentText, isTicked, consentError, toggleConsent, refundMessage} = useFinalBiometric();
  return (
    <CaptureCard step={step} ending={refundMessage}>
      <Column gap={0}>
        <ConsentRow label={consentText} isQuestion={false} answer={isTicked} onAnswer={toggleConsent} />
        <ErrorLines {...consentError} />
      </Column>
    </CaptureCard>
  );
}
