import {useRef, useState} from 'react';
import {showToast} from '@/device/toast';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {poll} from '@/shared/requests/poll';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {listOf} from '@/trovik/core/requests/replies';
import {showUnreadable} from '@/trovik/core/requests/showUnreadable';
import {type FillResult, fillFromPosition} from '@/trovik/onboarding/common/address/fillAddress';
import {getAddressFromPincode} from '@/trovik/onboarding/common/address/pincodeRequests';
import type {Form} from '@/trovik/onboarding/common/form/form';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {getStaticData} from '../stepRequests';
import type {PoiValues} from './poiForm';

const MOST_RETRIES = 3;
const RETRY_PAUSE = 3000;

/** The PIN code of the agent's position. The turnovers are loaded only once the bank knows this PIN code. */
export function useShopPinCode(form: Form<PoiValues>) {
  const work = useStepWork();
  const inFront = useTimeInFront();
  const [turnovers, setTurnovers] = useState<OptionRow[]>([]);
  const presses = useRef(0);

  async function attempt(stay: AbortSignal): Promise<FillResult> {
    const end = await fillFromPosition(form, {
      onHostAddress({pin}) {
        // Otherwise the former PIN code's state would stay if the lookup failed.
        if (pin !== form.values().pinCode) form.fill({pinCode: pin, onboardingState: ''});
      },
      lookUp: getAddressFromPincode,
      toFields: ({state}) => ({onboardingState: state}),
      signal: stay,
    });
    const lists = end === 'filled' && (await getStaticData(stay));
    if (lists) setTurnovers(listOf(lists.turnover));
    return end;
  }

  /** The loader covers the screen during the first attempt and `alsoLoad`, but not during the retries. */
  const find = async (alsoLoad?: () => Promise<void>): Promise<void> => {
    const [first] = (await work(stay => Promise.all([attempt(stay), alsoLoad?.()]))) ?? [];
    if (first !== 'noPin') return;
    const stay = inFront();
    const last = await poll<FillResult, FillResult>({
      read: () => attempt(stay),
      decide: end => (end === 'noPin' ? undefined : end),
      limit: MOST_RETRIES,
      giveUp: end => end,
      firstPause: RETRY_PAUSE,
      pause: () => RETRY_PAUSE,
      signal: stay,
    }).catch(showUnreadable);
    if (last !== 'noPin') return;
    onErrorHandler({
      message2: MessageConst.UNABLE_FETCH_LOC,
      retry: true,
      callbackfn: presses.current < MOST_RETRIES ? () => void find() : undefined,
    });
  };

  function retry() {
    if (presses.current >= MOST_RETRIES) return showToast(OnboardingConst.RETRY_LIMIT_EXCEEDED);
    presses.current += 1;
    void find();
  }

  return {turnovers, find, retry};
}
