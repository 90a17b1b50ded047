import {useDeadBackKey} from '../steps/useDeadBackKey';
import {Cont} from '../tables/Cont';
import {WaitingCard} from '../waiting/WaitingCard';
import {useAccountStatus} from './useAccountStatus';

export function AccountStatusScreen() {
  useDeadBackKey();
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
