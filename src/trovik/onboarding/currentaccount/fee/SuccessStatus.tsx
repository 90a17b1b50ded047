/*
 * Ends the fee step when no final authentication follows it. The receipt text is the one that the
 * success popup shows too, and the button leads to the dashboard.
 */
import {Txt} from '@/shared/ui/Txt';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {Cont} from '../common/tables/Cont';
import {OutcomeCard} from '../common/widgets/OutcomeCard';
import {PaymentReceived} from './PaymentReceived';

export const SuccessStatus = () => (
  <OutcomeCard
    picture="tick"
    title={Cont.success_status}
    button={Cont.BTN_TXT_OK}
    onPress={() => openRoute('Dashboard', {fromScreen: 'SuccessStatus'})}
  >
    <PaymentReceived />
    <Txt tone="muted" align="center">
      {Cont.SERVICE_Access_Text}
    </Txt>
  </OutcomeCard>
);
