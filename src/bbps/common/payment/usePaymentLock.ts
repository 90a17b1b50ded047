// What keeps a bill from being paid twice.
import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {type Cell, createCell, useCell} from '@/shared/cell';
import {useStayWhile} from '@/shared/hooks/useStayWhile';
import {useImpatience} from '@/shared/ui/impatience';
import type {Status} from '../shell/useStatus';
import {texts} from '../texts';

export type PaymentLock = Cell<{
  /** True from a press that pays until its message, question or next screen is shown. */
  isHeld: boolean;
  /** A direct payment was sent, and the bank hasn't refused it. */
  mayBePaid: boolean;
  /** The length of `directSuccesses` when the bill was opened. */
  successesBefore: number;
}>;

/** What the successful direct payments of all screens were for, in the order of their replies. */
export const directSuccesses: string[] = [];

export function hold(lock: PaymentLock, work: () => Promise<void>): Promise<void> {
  lock.update({isHeld: true});
  return work().finally(() => lock.update({isHeld: false}));
}

/**
 * `shared` is the lock of the screen before, if that is for the same bill. Otherwise the screen gets a new lock.
 * `isCovered` tells that a window other than the error dialog hides the bill.
 */
export function usePaymentLock(
  shared: PaymentLock | undefined,
  {isLoading, isWaiting, errorMessage, showError}: Status,
  isCovered = false,
) {
  const navigation = useNavigation();
  const [lock] = useState<PaymentLock>(
    () => shared ?? createCell({isHeld: false, mayBePaid: false, successesBefore: directSuccesses.length}),
  );
  const {isHeld} = useCell(lock);
  const isImpatient = useImpatience(!isLoading && !errorMessage && !isCovered);

  useStayWhile(() => lock.get().isHeld);

  /** Whether a press counts. A screen also gets presses beneath its loader, and while the next screen slides in. */
  const takesPress = () => navigation.isFocused() && !lock.get().isHeld && !isWaiting();

  function mayPay(): boolean {
    if (!takesPress() || isImpatient()) return false;
    const {mayBePaid} = lock.get();
    if (mayBePaid) showError(texts.mayBePaid);
    return !mayBePaid;
  }

  return {lock, isHeld, takesPress, mayPay};
}
