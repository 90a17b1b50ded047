import {useTitle} from '@/shared/hooks/useTitle';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {RouteConst} from '../constants/RouteConst';
import {Mpin} from '../passcode/Mpin';
import type {ScreenProps} from '../routeTypes';
import {type DetailRow, DetailRows} from '../widgets/DetailRows';
import {PopUpModal} from '../widgets/PopUpModal';
import {PayeeFields} from './PayeeFields';
import {useAddBeneficiary} from './useAddBeneficiary';
import type {PayeeForm} from './usePayeeForm';

export function AddBeneficiary(screen: ScreenProps<'AddBeneficiary'>) {
  const {form, asksPasscode, result, handleProceed, handleClick, leave} = useAddBeneficiary(screen);
  useTitle(asksPasscode ? RouteConst.VerifyPasscode : Cont.Add_Beneficiary);

  if (!asksPasscode) {
    return (
      <Screen footer={<MyButtonPaper title={Cont.NEXT} onPress={handleProceed} />}>
        <PayeeFields form={form} />
      </Screen>
    );
  }
  const outcome = result && (
    <PopUpModal modalDetails={result} onModalClose={leave}>
      {result.modalType === 'success' && <AddedPayee form={form} />}
    </PopUpModal>
  );
  return <Mpin handleClick={handleClick} outcome={outcome} />;
}

function AddedPayee({form: {isWithinBank, values}}: {form: PayeeForm}) {
  const numbers: DetailRow[] = isWithinBank
    ? [[Cont.mobile_number, values.mobileNo]]
    : [
        [Cont.account_number, values.accountNo],
        [Cont.IFSC_code, values.ifscCode],
      ];
  return (
    <>
      <DetailRows rows={[[Cont.name, values.name], ...numbers]} />
      <Txt weight="bold" tone="muted" align="center">
        {Cont.TRANSFER_FUND_MSG}
      </Txt>
    </>
  );
}
