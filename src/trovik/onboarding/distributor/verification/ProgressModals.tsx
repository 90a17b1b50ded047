// The dialogs that show while the bank runs its checks. The user can't close them: they go when the wait ends.
import {Dialog} from '@/shared/ui/Dialog';
import {LoadingRing} from '@/shared/ui/LoadingRing';
import {Row} from '@/shared/ui/layout';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import type {Checks} from './enquiryRequests';

const CheckRow = ({title, isPending}: {title: string; isPending?: boolean}) => (
  <Row gap={12} accessible>
    {isPending ? <LoadingRing size={24} color={COLORS.blue} /> : <Picture name="tick" />}
    <Txt fill>{title}</Txt>
  </Row>
);

export const AlertDistModal = ({checks, isGSTGiven}: {checks: Checks; isGSTGiven: boolean}) => (
  <Dialog>
    <Heading align="center">{text.MODAL_TITLE}</Heading>
    <CheckRow title={text.PAN_VERIFICATION} isPending={checks.panVerification?.status === text.PENDING} />
    {isGSTGiven && (
      <CheckRow title={text.GST_VERIFICATION} isPending={checks.gstVerification?.status === text.PENDING} />
    )}
    <CheckRow title={text.PREPARING_APPLICATION} isPending />
  </Dialog>
);

export const AadharVerificationRetryModal = () => (
  <Dialog>
    <CheckRow title={text.AADHAR_VERIFICATION} />
    <CheckRow title={text.PREPARING_APPLICATION} isPending />
  </Dialog>
);
