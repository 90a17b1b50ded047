import {useTitle} from '@/shared/hooks/useTitle';
import {Card} from '@/shared/ui/Card';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {RouteConst} from '../constants/RouteConst';
import {amountField} from '../hooks/useEntries';
import {Color} from '../look/theme';
import {Mpin} from '../passcode/Mpin';
import type {ScreenProps} from '../routeTypes';
import {failure, PopUpModal} from '../widgets/PopUpModal';
import {nameOf, numberOf} from './payee';
import {useTransfer} from './useTransfer';

export function EnterAmount(screen: ScreenProps<'EnterAmount'>) {
  const payee = screen.route.params;
  const {amount, asksPasscode, failureText, proceed, handleClick, leave} = useTransfer(screen);
  useTitle(asksPasscode ? RouteConst.VerifyPasscode : RouteConst.Send_Money);

  if (asksPasscode) {
    const outcome = !!failureText && <PopUpModal modalDetails={failure(failureText)} onModalClose={leave} />;
    return <Mpin movesMoney handleClick={handleClick} outcome={outcome} />;
  }
  return (
    <Screen footer={<MyButtonPaper title={Cont.proceed} onPress={proceed} />}>
      <Card gap={4}>
        <Txt size={12} weight="medium" tone="muted">
          {Cont.sending_to}
        </Txt>
        <Txt size={18} weight="medium" color={Color.VANTOR_RED}>
          {nameOf(payee)}
        </Txt>
        <Txt>{`${payee.isWithinBank ? Cont.Mobile_Number : Cont.Account_Number} ${numberOf(payee)}`}</Txt>
        {!payee.isWithinBank && <Txt>{`${Cont.IFSC_code} : ${payee.ifscCode}`}</Txt>}
      </Card>
      <Card>
        <CustomTextInput label={Cont.EnterAmount} {...amountField} {...amount} />
      </Card>
    </Screen>
  );
}
