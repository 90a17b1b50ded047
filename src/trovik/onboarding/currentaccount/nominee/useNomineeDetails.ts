import {useState} from 'react';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useDetailStep} from '../common/details/useDetailStep';
import {useNomineeDeclarations} from './useNomineeDeclarations';
import {useNomineeForm} from './useNomineeForm';

const toReview = () => openRoute('ReviewScreen', {fromScreen: 'ReviewScreen'});

export function useNomineeDetails() {
  const {perform, isBusy} = useDetailStep();
  const [nominates, setNominates] = useState(true);
  const nominee = useNomineeForm(perform);
  const declarations = useNomineeDeclarations();

  function answer(wanted: boolean) {
    if (wanted === nominates) return;
    nominee.clear();
    declarations.consents.setFailure(undefined);
    setNominates(wanted);
  }

  function proceed() {
    const view = nominates ? nominee : declarations;
    if (view.passes()) void perform(async stay => ((await view.save(stay)) ? toReview : undefined));
  }

  return {nominates, nominee, declarations, isBusy, answer, proceed};
}
