import {useRef, useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {poll} from '@/shared/requests/poll';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {checkLoactionEnable, getAddress, refreshLocation} from '@/trovik/core/phone/positions';
import {dispatch} from '@/trovik/core/state/store';
import type {Form} from '@/trovik/onboarding/common/form/form';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {getCircle} from '../retailerRequests';
import type {ShopLocation} from './locationForm';

const TRIES_IN_SERIES = 4;
const MOST_SERIES = 3;

export async function lookUpCircle(form: Form<ShopLocation>, stay: AbortSignal): Promise<boolean> {
  const found = await getCircle(form.values().pincode, stay);
  if (!found) return false;
  const state = found.state ?? '';
  form.correct({state, circle: found.circle ?? ''});
  dispatch.saveCircleState(state);
  return true;
}

/** After a failed series of lookups the popup's button starts another. After the third it opens the home. */
async function runWithRetries(hasFailed: () => Promise<boolean | undefined>, endedSeries: {current: number}) {
  if (!(await hasFailed())) return;
  onErrorHandler({
    message2: MessageConst.UNABLE_FETCH_LOC,
    retry: true,
    callbackfn() {
      endedSeries.current += 1;
      if (endedSeries.current < MOST_SERIES) void runWithRetries(hasFailed, endedSeries);
      else openRoute('Dashboard');
    },
  });
}

/**
 * Fills in PIN code, state and circle from the phone's position. During the first series the screen has a loader of its
 * own.
 */
export function usePinLookup(form: Form<ShopLocation>) {
  const inFront = useTimeInFront();
  const [isCovered, setCovered] = useState(true);
  const [hasPosition, setHasPosition] = useState(false);
  const endedSeries = useRef(0);

  /** Returns an empty text if the last try has found no PIN code either, and nothing without a position. */
  const findPin = (stay: AbortSignal) =>
    poll({
      async read() {
        const position = await refreshLocation(stay);
        if (!position) return undefined;
        setHasPosition(true);
        const address = await getAddress(position.latitude, position.longitude);
        track(EventConst.RKYC_LOC_DIST_POPULATE_PINCODE);
        return address;
      },
      decide: ({pin}) => (pin ? String(pin) : undefined),
      limit: TRIES_IN_SERIES,
      giveUp: () => '',
      pause: () => 3000,
      signal: stay,
    });

  /** Returns whether the host has found no PIN code. */
  const runSeries = useSingleRun(async (covers: boolean) => {
    const stay = inFront();
    setCovered(covers);
    const pincode = await findPin(stay);
    if (pincode) {
      form.correct({pincode});
      await lookUpCircle(form, stay);
    }
    setCovered(false);
    return pincode === '';
  });

  const lookUp = (covers = false) => void runWithRetries(() => runSeries(covers), endedSeries);

  useOnFirstShow(async () => {
    if ((await checkLoactionEnable()) === 'error') setCovered(false);
    else lookUp(true);
  });

  return {isCovered, hasPosition, lookUp};
}
