import {useEffect, useState} from 'react';
import {openRoute} from '../../../core/navigation/openRoute';
import {useAppState} from '../../../core/state/store';
import {Cont} from '../tables/Cont';

/** Where a fee that has arrived leads: to the final authentication if that is still to come, else to the end. */
export function useReceivedFee(fromScreen: 'ChargesScreen' | 'PaymentScreen') {
  const {caChargingBeforeAuaFlag} = useAppState('caOnbFlowFlags');
  const [isSuccessShown, setIsSuccessShown] = useState(false);

  useEffect(() => {
    if (!isSuccessShown) return;
    const timer = setTimeout(() => {
      setIsSuccessShown(false);
      openRoute('FinalBiometric', {fromScreen});
    }, Cont.time_interval_3000);
    return () => clearTimeout(timer);
  }, [isSuccessShown, fromScreen]);

  function onReceived() {
    if (caChargingBeforeAuaFlag) setIsSuccessShown(true);
    else openRoute('SuccessStatus', {fromScreen});
  }

  return {isSuccessShown, onReceived};
}
