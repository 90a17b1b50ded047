import {useRef, useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {noAnswers} from '../common/consents/answers';
import {useConsentAnswers} from '../common/consents/useConsentAnswers';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {failureFromContent} from '../common/content/failureFromContent';
import {loadContent} from '../common/content/loadContent';
import {keepEnvironment} from '../common/service/caOnbHttpClient';
import {askForKeys} from '../common/service/hostKeys';
import {openFailure} from '../common/steps/exits';
import {useStep} from '../common/steps/useStep';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {type LoginEnd, logIn, resume} from './logIn';
import {loginText, mobileNumberFault, type Refusal} from './refusals';
import {useLoginPlace} from './useLoginPlace';

export function useCustomerLogin() {
  const {run, isBusy} = useStep();
  const {locate, locateAgain, forgetPlace} = useLoginPlace();
  const [hasContent, setHasContent] = useState(false);
  const group = useConsentGroup(Cont.loginScreen);
  // The store may still hold the consents of an earlier opening.
  const consents = useConsentAnswers(hasContent ? group : []);
  const [mobileNumber, setMobileNumber] = useState('');
  /** The number that the answers and the position belong to. */
  const lastSent = useRef<string>(undefined);
  // The code stays until another replaces it or the user changes something. So it may stand above a later message.
  const {code, setCode} = consents;
  const [message, setMessage] = useState<Refusal['message']>();
  const [deadEnd, setDeadEnd] = useState<string>();
  const [noPincode, setNoPincode] = useState<{appId: string; message: string}>();

  useOnFirstShow(async () => {
    void locate();
    askForKeys();
    const isLoaded = await run(stay => keepEnvironment().then(() => loadContent(stay)));
    if (isLoaded) setHasContent(true);
    else setDeadEnd(Cont.prismicErr);
  });

  function handleEnd(end: LoginEnd) {
    // A popup may have uncovered the screen meanwhile, and the next customer's number may be in the field by now.
    if (lastSent.current !== mobileNumber) return;
    switch (end?.end) {
      case 'otpSent':
        return openRoute('VerifyOtp', {mobileNumber, sendOtpResponse: end.sendOtpResponse});
      case 'noJourney':
        return openFailure(Cont.noCaJourney);
      case 'noPincode':
        return setNoPincode({appId: end.appId, message: loginText(Cont.ERROR_MESSAGE_CUSTOMER_GEOLOCATION)});
      case 'noToken':
        setCode(Err.FE_170);
        return setDeadEnd(loginText(Cont.generatetoken_fail_msg));
      case 'consentsUnsaved':
        return consents.setFailure(
          failureFromContent(Cont.documentScreenError, Cont.consentError, Err.FE_192),
        );
      case 'refused':
        if (end.refusal.code) setCode(end.refusal.code);
        return setMessage(end.refusal.message);
    }
  }

  const login = {mobileNumber, consents, locateAgain};

  return {
    mobileNumber,
    consents,
    code,
    message,
    deadEnd,
    noPincode,
    isBusy,
    enter(text: string) {
      if (lastSent.current !== undefined && text !== lastSent.current) {
        lastSent.current = undefined;
        consents.change(noAnswers);
        forgetPlace();
      }
      setMobileNumber(text);
      setCode(undefined);
      setMessage(undefined);
    },
    async onProceedClickHandler() {
      const fault = mobileNumberFault(mobileNumber);
      if (fault) return setMessage(fault);
      if (!consents.passes()) return;
      lastSent.current = mobileNumber;
      const end = await run(async stay => {
        const place = await locate();
        return place && !stay.aborted ? logIn(login, place, stay) : undefined;
      });
      handleEnd(end);
    },
    async retryPincode(appId: string) {
      setNoPincode(undefined);
      handleEnd(await run(stay => resume(login, appId, stay)));
    },
  };
}
