import {Cont} from '../common/tables/Cont';
import {WaitingCard} from '../common/waiting/WaitingCard';
import {useAccountStatus} from './useAccountStatus';

export function AccountStatusScreen() {
  const ring = useAccountStatus();
  return (
    <WaitingCard
      {...ring}
      digits={2}
      title={Cont.account_Inprogress}
      text={Cont.waiting_Msg.replace(Cont.time, String(ring.seconds))}
    />
  );
}
