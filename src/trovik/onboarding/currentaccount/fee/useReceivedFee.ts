import {useState} from 'react';
import {useTimeout} from '@/shared/hooks/useTimeout';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {Cont} from '../common/tables/Cont';

/**
 * Leads on after the fee has arrived: to the final authentication if that is still to come, otherwise to the last
 * screen.
 */
export function useReceivedFee(fromScreen: 'ChargesScreen' | 'PaymentScreen') {
  const {caChargingBeforeAuaFlag} = useAppState('caOnbFlowFlags');
  const [isSuccessShown, setIsSuccessShown] = useState(false);

  function moveOn() {
    setIsSuccessShown(false);
    openRoute('FinalBiometric', {fromScreen});
  }
  useTimeout(moveOn, Cont.time_interval_3000, isSuccessShown);

  function onReceived() {
    if (caChargingBeforeAuaFlag) setIsSuccessShown(true);
    else openRoute('SuccessStatus', {fromScreen});
  }

  return {isSuccessShown, onReceived};
}
