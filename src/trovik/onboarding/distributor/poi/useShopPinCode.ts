import {useRef, useState} from 'react';
import {showToast} from '../../../../device/toast';
import {useTimeInFront} from '../../../../shared/hooks/useTimeInFront';
import {poll} from '../../../../shared/requests/poll';
import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import {listOf} from '../../../core/requests/replies';
import {showUnreadable} from '../../../core/requests/showUnreadable';
import {MessageConst} from '../../../texts/MessageConst';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {type Filling, fillFromPosition} from '../../common/address/fillAddress';
import {getAddressFromPincode} from '../../common/address/pincodeRequests';
import type {Form} from '../../common/form/form';
import {useStepWork} from '../../common/steps/useStepWork';
import type {OptionRow} from '../../common/widgets/AppDropdown';
import {getStaticData} from '../stepRequests';
import type {PoiValues} from './poiForm';

const MOST_RETRIES = 3;
const RETRY_PAUSE = 3000;

/** The PIN code of where the agent is. The turnover bands come only once the bank knows it. */
export function useShopPinCode(form: Form<PoiValues>) {
  const work = useStepWork();
  const inFront = useTimeInFront();
  const [turnovers, setTurnovers] = useState<OptionRow[]>([]);
  const presses = useRef(0);

  async function attempt(life: AbortSignal): Promise<Filling> {
    const end = await fillFromPosition(form, {
      onSpot({pin}) {
        // The former PIN code's state must not outlast a lookup that fails.
        if (pin !== form.values().pinCode) form.fill({pinCode: pin, onboardingState: ''});
      },
      lookUp: getAddressFromPincode,
      writes: ({state}) => ({onboardingState: state}),
      life,
    });
    const lists = end === 'filled' && (await getStaticData(life));
    if (lists) setTurnovers(listOf(lists.turnover));
    return end;
  }

  /** The first attempt covers the screen, together with what is loaded `beside` it; the retries don't. */
  const find = async (beside?: () => Promise<void>): Promise<void> => {
    const [first] = (await work(life => Promise.all([attempt(life), beside?.()]))) ?? [];
    if (first !== 'noPin') return;
    const life = inFront();
    const last = await poll<Filling, Filling>({
      read: () => attempt(life),
      decide: end => (end === 'noPin' ? undefined : end),
      limit: MOST_RETRIES,
      giveUp: end => end,
      firstPause: RETRY_PAUSE,
      pause: () => RETRY_PAUSE,
      life,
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
