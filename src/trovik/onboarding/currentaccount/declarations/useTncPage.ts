/*
 * Holds the state of the page where the customer answers the consents and sends the declaration.
 * The list is built from the store, the answers are edited through `change`, and
 * `onProceedClickHandler` checks them before anything is sent. `send` then runs `declare`, whose
 * requests go out in a fixed order, and turns its result into a failure on the page, the next
 * screen or the failure screen.
 */
import {useState} from 'react';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {type Answers, noAnswers} from '../common/consents/answers';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {failureFromContent} from '../common/content/failureFromContent';
import type {CaReply} from '../common/service/apiCall';
import {openFailure} from '../common/steps/exits';
import {useStep} from '../common/steps/useStep';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import type {Failure} from '../common/widgets/ErrorLines';
import {customerDeclaration, onCibilCreditAssmnt, saveConsent} from './declarationRequests';
import {answersError, consentsFor, withOneAeps} from './declarationRules';

const codes = {
  [Cont.SAVE_CONSENTERR]: {refused: Err.FE_150, unanswered: Err.FE_151},
  [Cont.CUST_DECLERR]: {refused: Err.FE_152, unanswered: Err.FE_153},
  [Cont.CIBIL_ERRMSG]: {refused: Err.FE_154, unanswered: Err.FE_155},
};

/**
 * An end other than 'refused' takes the `unanswered` code: a refusal of the consents gives FE_150,
 * a missing reply FE_151.
 */
const failureOf = (errorId: keyof typeof codes, end: CaReply['end'] | 'unanswered') => {
  const {refused, unanswered} = codes[errorId];
  return failureFromContent(Cont.tncPageError, errorId, end === 'refused' ? refused : unanswered);
};

function useConsentList() {
  const group = useConsentGroup(Cont.tncScreen);
  const isSoleProp = useAppState('caOnbType') === Cont.CA_SOLEPROP;
  const isValidMerchant = useAppState('caIsValidMerchant');
  const isPpiMts = useAppState('caIsValidPpimts');
  const isFastagLinked = useAppState('isFastagLinked');
  // The initializer counts on the first render alone, so the list stays the same if the store
  // changes later, and the answers keep matching it.
  const [list] = useState(() => consentsFor(group, {isSoleProp, isValidMerchant, isPpiMts, isFastagLinked}));
  return list;
}

export function useTncPage() {
  const list = useConsentList();
  const {caChargingFlag, caChargingBeforeAuaFlag} = useAppState('caOnbFlowFlags');
  const {run, isBusy} = useStep();
  const [answers, setAnswers] = useState(noAnswers);
  const [failure, setFailure] = useState<Failure>();
  const [isAsking, setIsAsking] = useState(false);
  // True while the list offers this consent and its box is not ticked. It makes
  // `onProceedClickHandler` ask first, and its value goes into the declaration.
  const isChallenged =
    list.some(({consentId}) => consentId === Cont.PHY_CHALLENGED_CONSENT) &&
    !answers.checked[Cont.PHY_CHALLENGED_CONSENT];

  function change(changed: Answers) {
    setAnswers(withOneAeps(answers, changed));
    setFailure(undefined);
  }

  /** Sends consents and declaration, then asks for the credit check. Returns its verdict, or the failure to show. */
  async function declare(stay: AbortSignal) {
    const consents = await saveConsent(list, answers);
    if (consents !== 'accepted') return failureOf(Cont.SAVE_CONSENTERR, consents);
    // Once the signal has ended, the next request must not go out. The undefined result makes
    // `send` stop without a message.
    if (stay.aborted) return undefined;
    const declaration = await customerDeclaration(isChallenged);
    if (declaration !== 'accepted') return failureOf(Cont.CUST_DECLERR, declaration);
    if (stay.aborted) return undefined;
    const verdict = await onCibilCreditAssmnt();
    if (verdict === 'refused') return {code: failure?.code, message: Cont.CIBIL_ERR_MSG};
    // 'unclear' takes the `refused` code FE_154, 'unanswered' takes FE_155.
    if (verdict === 'unclear') return failureOf(Cont.CIBIL_ERRMSG, 'refused');
    return verdict === 'unanswered' ? failureOf(Cont.CIBIL_ERRMSG, verdict) : verdict;
  }

  async function send() {
    setIsAsking(false);
    const result = await run(declare);
    if (!result) return;
    // Failures are objects and verdicts are strings. A verdict other than 'passed' is handed on as
    // the key for the failure screen.
    if (typeof result === 'object') return setFailure(result);
    setFailure(undefined);
    if (result === 'passed') {
      // Both flags are needed for the charges to come first. With either of them off, the way
      // leads straight to the biometric step.
      const next = caChargingFlag && caChargingBeforeAuaFlag ? 'ChargesScreen' : 'FinalBiometric';
      openRoute(next, {fromScreen: 'TncPage'});
    } else {
      openFailure(result);
    }
  }

  function onProceedClickHandler() {
    const message = answersError(list, answers);
    if (message !== undefined) setFailure({message});
    else if (isChallenged) setIsAsking(true);
    else void send();
  }

  return {
    list,
    answers,
    change,
    failure: isBusy || isAsking ? undefined : failure,
    isBusy,
    onProceedClickHandler,
    question: isAsking ? {onCancel: () => setIsAsking(false), onConfirm: send} : undefined,
  };
}
