import {useRef} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {FromScreen} from '@/trovik/core/navigation/routeTypes';
import {type FillResult, fillFromPin} from '@/trovik/onboarding/common/address/fillAddress';
import {fromSaved, useForm} from '@/trovik/onboarding/common/form/form';
import {useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {summaryOr} from '../stepRouting';
import {birthDate, blankNominee, nomineeChecks, PIN_LENGTH} from './nomineeForm';
import {getAddress, type NomineeData, readNominee, saveNomineeDetails} from './nomineeRequests';

export function useNomineeDetails(params: FromScreen) {
  const work = useStepWork();
  const form = useForm(blankNominee);
  /** The lookup of the PIN code in the field, while it runs or if it got no answer. */
  const lookup = useRef<Promise<FillResult>>(undefined);

  const {data, loadMissing} = useStepData<NomineeData>(need =>
    readNominee(
      need,
      () => !!form.values().nomineeRel,
      saved => {
        const nominee = fromSaved(blankNominee, saved);
        form.restore({...nominee, dob: birthDate(nominee.dob) ? nominee.dob : ''});
      },
    ),
  );

  const hasPlace = () => !!form.values().nomineeCity && !!form.values().nomineeState;

  async function lookUpPin(): Promise<FillResult> {
    const end = await fillFromPin(form, 'nomineePCode', {
      lookUp: getAddress,
      // What the user has typed meanwhile stays.
      toFields: ({city, state}, {nomineeCity, nomineeState}) => ({
        nomineeCity: nomineeCity || city,
        nomineeState: nomineeState || state,
      }),
    });
    if (end === 'filled' || end === 'refused') lookup.current = undefined;
    if (end === 'refused') {
      form.fill({nomineePCode: ''});
      form.fail('nomineePCode', OnboardingConst.ENTER_VALID_PINCODE);
    }
    return end;
  }

  function onPinEdit(pin: string) {
    form.edit({nomineeCity: '', nomineeState: ''});
    lookup.current = pin.length >= PIN_LENGTH ? lookUpPin() : undefined;
  }

  /**
   * Waits for a lookup that still runs, and repeats one that got no answer. Returns whether the bank has refused the
   * PIN code.
   */
  async function isPinRefused(stay: AbortSignal): Promise<boolean> {
    const end = await lookup.current;
    if (end !== 'lost' || hasPlace() || stay.aborted) return end === 'refused';
    lookup.current = lookUpPin();
    return (await lookup.current) === 'refused';
  }

  const proceed = useSingleRun(async () => {
    if (await loadMissing()) return;
    if (!lookup.current && !form.passes(nomineeChecks)) return;
    const isSaved = await work(async stay => {
      const mayCheck = !(await isPinRefused(stay)) && !stay.aborted;
      return mayCheck && form.passes(nomineeChecks) && saveNomineeDetails(form.values());
    });
    if (isSaved) {
      openRoute(summaryOr('DistributorOfficeLocation', params), {fromScreen: 'distributorNomineeDetails'});
    }
  });

  return {form, relations: data.relations ?? [], onPinEdit, proceed};
}
