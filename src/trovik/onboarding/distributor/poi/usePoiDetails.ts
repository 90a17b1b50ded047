import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {checkLoactionEnable} from '@/trovik/core/phone/positions';
import {isEmpty} from '@/trovik/core/validators';
import {useConsents} from '@/trovik/onboarding/common/consents/useConsents';
import {useForm, useValue} from '@/trovik/onboarding/common/form/form';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {identityConsents} from '../identityConsents';
import {saveDocumentStore} from '../stepRequests';
import type {Checks} from '../verification/enquiryRequests';
import {useVerification} from '../verification/useVerification';
import {blankPoi, isGstMandatory, poiChecks} from './poiForm';
import {useShopPinCode} from './useShopPinCode';

const fromHere = {fromScreen: 'POIDetails'};

const allPending: Checks = {panVerification: {status: text.PENDING}, gstVerification: {status: text.PENDING}};

export function usePoiDetails() {
  const work = useStepWork();
  const form = useForm(blankPoi);
  const pinCode = useShopPinCode(form);
  const needsGst = isGstMandatory(useValue(form, 'turnoverCode'));
  const [declaresGst, setDeclaresGst] = useState(false);
  const [isGSTGiven, setGSTGiven] = useState(false);
  const group = declaresGst ? text.CONSENT_POI_WITH_GST : text.CONSENT_POI_WITHOUT_GST;
  const consents = useConsents({...identityConsents, groups: [group]});

  const verification = useVerification({
    type: 'poipoa',
    firstPause: 2000,
    pause: 3000,
    questions: ['panpopup', 'gstpopup'],
    onPassed: () => openRoute('AadharKUA', fromHere),
    onFailed: () => openRoute('Dashboard', fromHere),
    onStillPending({panVerification}) {
      if (panVerification?.message) onErrorHandler({message2: panVerification.message});
    },
  });

  useOnFirstShow(async () => {
    if ((await work(checkLoactionEnable)) !== 'error') await pinCode.find(consents.load);
  });

  function chooseTurnover({option: turnoverCode = ''}: OptionRow) {
    form.edit({turnoverCode, gstNumber: ''});
    setDeclaresGst(isGstMandatory(turnoverCode));
  }

  /**
   * A GST number changes which declarations are asked for, but only if the present ones have tick boxes. Declarations
   * that have not arrived may have some.
   */
  function onGstNumberEdit(gstNumber: string) {
    const hasTickBoxes =
      consents.rowsOf[group]?.some(({consentType}) => consentType === text.CHECKBOX) ?? true;
    if (hasTickBoxes) setDeclaresGst(needsGst || gstNumber.length > 1);
  }

  async function save(stay: AbortSignal): Promise<boolean> {
    const {pan, fullName, fatherName, dateOfBirth, turnoverCode, pinCode, gstNumber, onboardingState} =
      form.values();
    const hasGst = !isEmpty(gstNumber);
    setGSTGiven(hasGst);
    if (!(await consents.save()) || stay.aborted) return false;
    if (hasGst && !onboardingState) {
      onErrorHandler({message2: text.STATE_ISSUE});
      return false;
    }
    return saveDocumentStore({
      ...(hasGst && {additionalDetails: {gstNumber, onboardingState: onboardingState.toUpperCase()}}),
      docType: text.PAN,
      docNumber: pan,
      fullName,
      fatherName,
      dateOfBirth,
      isCALetterMandatory: !declaresGst,
      annualTurnover: turnoverCode,
      pinCode,
    });
  }

  const proceed = useSingleRun(async () => {
    if (!form.passes(poiChecks) || !consents.passes()) return;
    if (await work(save)) await verification.wait(allPending);
  });

  return {
    form,
    pinCode,
    needsGst,
    isGSTGiven,
    group,
    consents,
    verification,
    chooseTurnover,
    onGstNumberEdit,
    proceed,
  };
}
