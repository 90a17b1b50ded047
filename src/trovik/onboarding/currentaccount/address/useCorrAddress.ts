import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {poll} from '@/shared/requests/poll';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {isAnswered} from '@/trovik/core/requests/outcome';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {useForm} from '@/trovik/onboarding/common/form/form';
import {useSavedAnswers} from '../common/consents/savedAnswers';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {withoutConsents} from '../common/consents/withoutConsents';
import {fetchStateAndCity, saveOnboardingType} from '../common/details/detailRequests';
import {useDetailStep} from '../common/details/useDetailStep';
import {useLaterEdit} from '../common/details/useLaterEdit';
import {useStepFoot} from '../common/details/useStepFoot';
import {type Exit, toFailure} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {addressChecks, blankAddress, isPhonesAddress, placeChecks, saveDetails} from './addressForm';
import {fetchRegisteredShop} from './addressRequests';
import {useShopPhotos} from './useShopPhotos';

/** Asked only of a sole proprietor who goes on as an individual. Other individuals have agreed in the step before. */
const FALLBACK_CONSENT = 'individual consent';

const pinEvents = {
  start: FCont.CA_CORR_ADD_FETCH_STATE_CITY_START,
  success: FCont.CA_CORR_ADD_FETCH_STATE_CITY_END,
};
const typeEvents = {start: FCont.CA_CORR_ADD_ONBTYPE_SAVE_START, success: FCont.CA_CORR_ADD_ONBTYPE_SAVE_END};

/** Repeats the request after a refusal, but not after a missing reply. */
const lookUp = (pincode: string, stay: AbortSignal) =>
  poll({
    read: () => fetchStateAndCity(pincode, pinEvents),
    decide: found => (found.place || !isAnswered(found.reply) ? found : undefined),
    giveUp: found => found,
    limit: Cont.PINCODE_RETRY + 1,
    pause: () => 0,
    signal: stay,
  });

export function useCorrAddress() {
  const {perform, isBusy} = useDetailStep();
  // The type when the step opened. The stored type changes if a sole proprietor goes on as an individual.
  const [isSoleProp] = useState(useAppState('caOnbType') === Cont.soleProp);
  const form = useForm(blankAddress);
  const [shop, setShop] = useState({address: '', tradeName: ''});
  const [asksForAddress, setAsksForAddress] = useState(false);
  const photos = useShopPhotos(isSoleProp, shop.tradeName);

  const solePropConsents = useConsentGroup(Cont.corrAddressSoleScreen);
  const individualConsents = withoutConsents(
    useConsentGroup(Cont.corrAddressIndividualScreen),
    !photos.hasFallenBack && FALLBACK_CONSENT,
  );
  const foot = useStepFoot(isSoleProp && !photos.hasFallenBack ? solePropConsents : individualConsents);

  const savedAnswers = useSavedAnswers('address');
  useLaterEdit(useAppState('corrAddressSaved').saveCorrAddressReduxBody, edited => {
    form.edit(edited);
    setShop(known => ({...known, address: known.address && edited.line1}));
    foot.consents.change(savedAnswers);
  });

  async function fillAddress(stay: AbortSignal): Promise<Exit | undefined> {
    const {caPinCodeDetails, caOnbFlowFlags} = store.getState();
    const {pincode, address} = caPinCodeDetails ?? {};
    // The agent can't change this line, and can't go back. So the opening ends here if it is unusable.
    if (!pincode || !address || (address.trim() && !isPhonesAddress(address)))
      return toFailure(Cont.ADDRESS_ERR);
    const place = (await lookUp(pincode, stay))?.place;
    if (!place) return toFailure(Cont.ADDRESS_ERR);
    form.fill({zip: pincode, line2: address, ...place});
    if (!isSoleProp || !caOnbFlowFlags.caSolePropFlag) return undefined;

    const registered = await fetchRegisteredShop();
    setShop(registered);
    setAsksForAddress(!registered.address);
    form.fill({line1: registered.address});
  }

  useOnFirstShow(() => perform(fillAddress));

  async function save(stay: AbortSignal): Promise<Exit | undefined> {
    if (!(await saveDetails(form.values(), foot, stay, Err.FE_117))) return undefined;
    if (photos.hasFallenBack) {
      const reply = await saveOnboardingType({onbType: Cont.individual}, typeEvents);
      if (stay.aborted || reply.end !== 'accepted') return toFailure(Err.FE_181);
      dispatch.caOnbType(Cont.individual);
    }
    return () => openRoute('BusinessDetails');
  }

  return {
    form,
    photos,
    foot,
    businessAddress: shop.address,
    asksForAddress,
    mayProceed: !isBusy && !photos.blocksStep,

    editShopAddress(line1: string) {
      form.correct({line1});
      setAsksForAddress(false);
    },

    onProceedClickHandler() {
      const checks = [
        form.passesAll(shop.address ? placeChecks : addressChecks),
        foot.consents.passes(),
        photos.check(),
      ];
      if (checks.every(Boolean)) void perform(save);
    },
  };
}
