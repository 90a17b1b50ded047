// What keeps a bill from being paid twice.
import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {type Cell, createCell, useCell} from '../Cell';
import type {Status} from '../shell/useStatus';
import {texts} from '../texts';

export type PaymentLock = Cell<{
  /** From a pay press until its message, question or next screen is shown. */
  isHeld: boolean;
  /** A direct payment was sent, and the bank hasn't refused it. */
  mayBePaid: boolean;
}>;

export function hold(lock: PaymentLock, work: () => Promise<void>): Promise<void> {
  lock.update({isHeld: true});
  return work().finally(() => lock.update({isHeld: false}));
}

/** `shared` is the lock of the screen that has opened this one for the same bill; any other opening starts free. */
export function usePaymentLock(
  shared: PaymentLock | undefined,
  {isWaiting, showError}: Pick<Status, 'isWaiting' | 'showError'>,
) {
  const navigation = useNavigation();
  const [lock] = useState<PaymentLock>(() => shared ?? createCell({isHeld: false, mayBePaid: false}));
  const {isHeld} = useCell(lock);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', leaving => {
        if (lock.get().isHeld) leaving.preventDefault();
      }),
    [navigation, lock],
  );

  /** A screen still hears presses beneath its loader, and while the next one slides in. */
  const takesPress = () => navigation.isFocused() && !lock.get().isHeld && !isWaiting();

  function mayPay(): boolean {
    if (!takesPress()) return false;
    const {mayBePaid} = lock.get();
    if (mayBePaid) showError(texts.mayBePaid);
    return !mayBePaid;
  }

  return {lock, isHeld, takesPress, mayPay};
}
