/*
 * Runs the first pass through the business profile: it prefills the form from the application's
 * state, checks it on a press, and goes on to the nominee. The form, its lists and the saving come
 * from `useBusinessForm`; this hook adds the prefill, the lock on a single nature and the pause
 * before a risky one. `prefill` and `save` both give `perform` an exit to leave by, or undefined
 * to stay on the screen.
 */
import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {businessEmailOf, firmNameOf, shopNatures} from '../common/application/appState';
import {getAppState} from '../common/application/getAppState';
import {useDetailStep} from '../common/details/useDetailStep';
import {type Exit, toFailure} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {isHighRisk} from './businessRules';
import {type BusinessRules, useBusinessForm} from './useBusinessForm';

const rules: BusinessRules = {
  firmNameLength: 50,
  firmNameError: Cont.ENTER_VALID_FIRMNAME,
  saveEvent: FCont.CA_BUSINESS_DETAILS_SAVE_PROFILE_START,
  saveCode: Err.FE_142,
  consentEvents: {
    start: FCont.CA_BUSINESS_SCREEN_SAVE_CONSENT_START,
    success: FCont.CA_BUSINESS_SCREEN_SAVE_CONSENT_END,
  },
  consentsCode: Err.FE_191,
};

export function useBusinessDetails() {
  const {run, perform, isBusy} = useDetailStep();
  const {caIndividualValidateFlag} = useAppState('caOnbFlowFlags');
  const business = useBusinessForm(rules);
  const {kyc, form, isSoleProp} = business;
  const [isNatureLocked, setNatureLocked] = useState(false);
  /** True after a press that only showed the warning about the chosen nature of business. The next press goes on. */
  const [isWarned, setWarned] = useState(false);

  // The state has to come before the lists, because natures found in it take the place of the
  // bank's own. A state that is refused, lost or without documents ends the opening.
  async function prefill(stay: AbortSignal): Promise<Exit | undefined> {
    const reply = await getAppState(FCont.CA_BIOMETRIC_CAPTURE_GET_APP_STATE_START);
    if (stay.aborted) return undefined;
    if (reply.end !== 'accepted') return toFailure(reply.end === 'refused' ? Err.FE_186 : Err.FE_187);
    if (!Array.isArray(reply.data?.documents)) return toFailure(Err.FE_185);
    const natures = shopNatures(reply.data, isSoleProp || caIndividualValidateFlag);
    const isOnlyOne = natures.length === 1;
    setNatureLocked(isOnlyOne);
    form.fill({
      emailId: kyc?.email || businessEmailOf(reply.data),
      firmName: isSoleProp ? firmNameOf(reply.data) : '',
      natureOfBusiness: isOnlyOne ? natures[0] : '',
    });
    await business.loadLists(natures);
  }

  // Without `kyc` there is nothing to prefill from, and no request is sent.
  useOnFirstShow(() => kyc && perform(prefill));

  async function save(stay: AbortSignal): Promise<Exit | undefined> {
    if (!(await business.saveBusinessDetails(stay))) return undefined;
    track(FCont.CA_BUSINESS_DETAILS_SAVE_PROFILE_END);
    return () => openRoute('NomineeDetails', {fromScreen: 'NomineeDetails'});
  }

  function onProceedClickHandler() {
    const isValid = business.validateData();
    // A press on an incomplete form is also the retry for lists that were lost.
    if (!isValid && business.lacksLists) void run(() => business.loadLists());
    // The warning comes before the result of the check, so the first press with a risky nature
    // never saves, even if the form is valid. The second press does.
    if (!isWarned && isHighRisk(form.values().natureOfBusiness)) setWarned(true);
    else if (isValid) void perform(save);
  }

  return {
    business,
    isBusy,
    isNatureLocked,
    isWarned,
    onNatureChosen: () => setWarned(false),
    onProceedClickHandler,
  };
}
