/*
 * Takes a mobile number and, once it passes the check of the field, opens the status route given
 * as `next` with it. Refreshing the native headers starts when the screen is first shown, and
 * `proceed` waits for it under the loader. The next screen can therefore not send its lookup with
 * the old headers, however fast the number is entered.
 */
import {useRef} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {refreshNativeHeaders} from '@/trovik/core/session';
import {useMobileEntry} from '@/trovik/onboarding/common/form/useMobileEntry';
import {MessageConst} from '@/trovik/texts/MessageConst';

export type StatusRoute = 'postOnboardingDetail' | 'postShopUpdate' | 'postRekycSummary';

export function useNumberEntry(next: StatusRoute) {
  const inFront = useTimeInFront();
  const {mobileNo, field, passes} = useMobileEntry(MessageConst.ENTER_VALID_MOBILE_NUMBER);

  // Removes the app type that the sign-in has left in the phone's headers. It would replace the lookup's own.
  const freshHeaders = useRef<Promise<void>>(undefined);
  useOnFirstShow(() => {
    freshHeaders.current = refreshNativeHeaders({});
  });

  const proceed = useSingleRun(async () => {
    if (!passes()) return;
    // Taken before the wait. If the signal is aborted by the time the headers are ready, the route
    // isn't opened.
    const stay = inFront();
    await underLoader(async () => freshHeaders.current);
    if (!stay.aborted) openRoute(next, {mobileNo});
  });

  return {field, proceed};
}
