import {useRef, useState} from 'react';
import {useOnFirstShow} from '../../../../shared/hooks/useOnShow';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import {openRoute} from '../../../core/navigation/openRoute';
import type {FromScreen} from '../../../core/navigation/routeTypes';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {fillFromPin} from '../../common/address/fillAddress';
import {fromSaved, useForm} from '../../common/form/form';
import {useStepWork} from '../../common/steps/useStepWork';
import type {OptionRow} from '../../common/widgets/AppDropdown';
import {summaryOr} from '../stepRouting';
import {birthDate, blankNominee, nomineeChecks, PIN_LENGTH} from './nomineeForm';
import {getAddress, readNominee, saveNomineeDetails} from './nomineeRequests';

export function useNomineeDetails(params: FromScreen) {
  const work = useStepWork();
  const form = useForm(blankNominee);
  const [relations, setRelations] = useState<OptionRow[]>([]);
  const lookup = useRef<Promise<void>>(undefined);

  useOnFirstShow(() =>
    work(async () => {
      const {relations: list, saved} = await readNominee();
      setRelations(list);
      if (!saved) return;
      const nominee = fromSaved(blankNominee, saved);
      form.fill({...nominee, dob: birthDate(nominee.dob) ? nominee.dob : ''});
    }),
  );

  async function lookUpPin() {
    const end = await fillFromPin(form, 'nomineePCode', {
      lookUp: getAddress,
      writes: ({city, state}) => ({nomineeCity: city, nomineeState: state}),
    });
    if (end !== 'noPlace') return;
    form.fill({nomineePCode: ''});
    form.fail('nomineePCode', OnboardingConst.ENTER_VALID_PINCODE);
  }

  function followPin(pin: string) {
    lookup.current = pin.length >= PIN_LENGTH ? lookUpPin() : undefined;
  }

  const proceed = useSingleRun(async () => {
    if (!form.passes(nomineeChecks)) return;
    const isSaved = await work(async () => {
      // A lookup that is still out would leave the new PIN code with the former city, and may find none.
      await lookup.current;
      return !form.errorAt('nomineePCode') && form.passes(nomineeChecks) && saveNomineeDetails(form.values());
    });
    if (isSaved) {
      openRoute(summaryOr('DistributorOfficeLocation', params), {fromScreen: 'distributorNomineeDetails'});
    }
  });

  return {form, relations, followPin, proceed};
}
