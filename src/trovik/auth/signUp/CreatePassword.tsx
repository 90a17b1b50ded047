import {useRef, useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import type {ButtonHandle} from '@/shared/ui/Button';
import {FieldError} from '@/shared/ui/FieldError';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {SuccessMessage} from '@/trovik/core/widgets/SuccessMessage';
import {useBriefly} from '@/trovik/core/widgets/useBriefly';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {PasswordField} from '../widgets/PasswordField';
import type {StepProps, WizardFlow} from './wizardFlows';

const SYMBOLS = "!@#$%^&*()_+-=[]{};':\\|,.<>/?";

const validatePassword = (password: string) =>
  [...SYMBOLS].some(symbol => password.includes(symbol)) &&
  /\d/.test(password) &&
  /[A-Z]/.test(password) &&
  /[a-z]/.test(password) &&
  password.length >= MessageConst.SHORTEST_PASSWORD &&
  password.length <= MessageConst.LONGEST_PASSWORD;

function findFault(password: string, repeated: string, events: WizardFlow['events']) {
  if (!password || !repeated) return [MessageConst.PASSWORD_EMPTY, events.passwordMissing];
  if (!validatePassword(repeated)) return [MessageConst.PASSWORD_RULES, events.passwordInvalid];
  if (password !== repeated) return [MessageConst.PASSWORD_NOT_MATCHED, events.passwordMismatch];
  return undefined;
}

export function CreatePassword({flow, acceptedPassword}: StepProps) {
  const {events} = flow;
  const life = useLifetime();
  const [password, changePassword] = useState('');
  const [repeated, changeRepeated] = useState('');
  const [error, showError] = useBriefly<string>();
  const button = useRef<ButtonHandle>(null);

  const onProceedClickHandler = useSingleRun(async () => {
    track(events.passwordProceed);
    const fault = findFault(password, repeated, events);
    if (fault) {
      const [text, event] = fault;
      showError(text);
      track(event);
      return;
    }
    const refusal = await underLoader(() => flow.savePassword(password, life, acceptedPassword));
    if (refusal) showError(refusal, true);
  });

  return (
    <>
      <PasswordField
        label="Create password"
        text={password}
        onChange={changePassword}
        eyeEvent={events.passwordEye}
      />
      <PasswordField
        label="Re-enter password"
        text={repeated}
        onChange={changeRepeated}
        eyeEvent={events.repeatedEye}
        submit={button}
      />
      <FieldError text={error} keepsPlace />
      <MyButtonPaper ref={button} title="Proceed" onPress={onProceedClickHandler} />
      <SuccessMessage
        msg1="Your password has been updated"
        msg2="Successfully"
        callbackfn={() => {
          track(EventConst.Trovik_ForgotPwd_Create_success_screen);
          openRoute('login');
        }}
      />
    </>
  );
}
