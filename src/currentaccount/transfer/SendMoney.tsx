import {ButtonRow} from '@/shared/ui/Button';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {Cont} from '../constants/Cont';
import {PayeeFields} from '../payees/PayeeFields';
import {rulesForPaying} from '../payees/payeeRules';
import {usePayeeForm} from '../payees/usePayeeForm';
import type {ScreenProps} from '../routeTypes';

/** Asks for a payee who isn't saved. */
export function SendMoney({navigation}: ScreenProps<'SendMoney'>) {
  const form = usePayeeForm();
  const {isWithinBank} = form;

  function next() {
    if (!form.validateData(rulesForPaying)) return;
    const {name, accountNo, ifscCode, mobileNo} = form.values;
    navigation.navigate('EnterAmount', {isWithinBank, Beneficiary_name: name, accountNo, ifscCode, mobileNo});
  }

  const select = () => navigation.navigate('ManageBeneficiary', undefined, {pop: true});
  const buttons = (
    <ButtonRow>
      <MyButtonPaper small kind="outlined" title={Cont.selectBeneficiary} onPress={select} />
      <MyButtonPaper title={Cont.NEXT} onPress={next} />
    </ButtonRow>
  );
  return (
    <Screen footer={buttons}>
      <PayeeFields form={form}>
        {isWithinBank && (
          <CustomTextInput label={Cont.comment_optional} maxLength={30} {...form.field('comment')} />
        )}
      </PayeeFields>
    </Screen>
  );
}
