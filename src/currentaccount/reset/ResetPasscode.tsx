import {Card} from '@/shared/ui/Card';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {FieldError} from '@/shared/ui/FieldError';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {codeField} from '../hooks/useEntries';
import type {ScreenProps} from '../routeTypes';
import {closeHost} from '../state/opening';
import {Page} from '../widgets/Page';
import {PopUpModal, success} from '../widgets/PopUpModal';
import {useNewPasscode} from './useNewPasscode';

/** The last step of a reset. The holder then starts again from the host app. */
export function ResetPasscode({route}: ScreenProps<'ResetPasscode'>) {
  const {isBusy, message, isChanged, field, submit, dismiss} = useNewPasscode(route.params);
  const leave = () => {
    dismiss();
    closeHost();
  };
  return (
    <Page isBusy={isBusy} footer={<MyButtonPaper title={Cont.Submit} onPress={submit} />}>
      <Card gap={12}>
        <Txt size={16} weight="medium">
          {Cont.Passcode.SecurepasscodeMsg}
        </Txt>
        <CustomTextInput label={Cont.enter_4_digit_passcode_man} {...codeField} {...field('passcode')} />
        <CustomTextInput
          label={Cont.confirm_4_digit_passcode_man}
          {...codeField}
          {...field('confirmation')}
        />
        <Txt size={12} tone="muted">
          {Cont.passcodeRememberMsg}
        </Txt>
        <FieldError text={message} />
      </Card>
      {isChanged && <PopUpModal modalDetails={success(Cont.PasswdSuccessMsg)} onModalClose={leave} />}
    </Page>
  );
}
