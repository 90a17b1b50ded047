import {useRef, useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {Cont} from '../constants/Cont';
import {useTask} from '../hooks/useTask';
import {refusalOfPayees} from '../passcode/passcodeRefusals';
import {type CaServiceResponse, isDone, isRefused} from '../requests/replies';
import {failure, type ModalDetails, success} from '../widgets/PopUpModal';
import {type Beneficiary, deleteBeni, getBeneficiaryList, toUseCase, type UseCase} from './payeeRequests';

/** A deletion asks a question, then the passcode, and usually ends with a result. */
type Deletion =
  {step: 'question' | 'passcode'; beneficiaryId: string} | {step: 'result'; result: ModalDetails};

function resultOf(body?: CaServiceResponse): ModalDetails | undefined {
  if (!body) return failure(Cont.failed);
  if (isDone(body)) return success(Cont.beneficiary_deleted_successfully);
  return isRefused(body) ? failure(Cont.sorry_could_not_delete_beneficiary) : undefined;
}

export function useBeneficiaries(startsWithinBank: boolean) {
  const {isBusy, start} = useTask();
  const [isWithinBank, setWithinBank] = useState(startsWithinBank);
  const [lists, setLists] = useState<Record<UseCase, Beneficiary[]>>({P2P: [], P2B: []});
  const [deletion, setDeletion] = useState<Deletion>();
  const hasDeleted = useRef(false);
  const shown = toUseCase(isWithinBank);

  /** A failed load shows no message and leaves the list as it was. */
  async function load(useCase: UseCase) {
    const list = await getBeneficiaryList(useCase);
    if (list) setLists(now => ({...now, [useCase]: list}));
  }

  useOnFirstShow(() => start(() => load(Cont.P2P).then(() => load(Cont.P2B))));

  async function remove(beneficiaryId: string, passcode: string) {
    const body = await deleteBeni(beneficiaryId, shown, passcode);
    const refusal = refusalOfPayees(body);
    if (refusal) return refusal;
    if (isDone(body)) hasDeleted.current = true;
    const result = resultOf(body);
    setDeletion(result && {step: 'result', result});
    return undefined;
  }

  function closeResult() {
    setDeletion(undefined);
    if (hasDeleted.current) start(() => Promise.all([load(Cont.P2P), load(Cont.P2B)]));
  }

  return {
    isBusy,
    isWithinBank,
    setWithinBank,
    beneficiaries: lists[shown],
    deletion,
    askToDelete: (beneficiaryId: string) => setDeletion({step: 'question', beneficiaryId}),
    confirm: (beneficiaryId: string) => setDeletion({step: 'passcode', beneficiaryId}),
    cancelDeletion: () => setDeletion(undefined),
    remove,
    closeResult,
  };
}
