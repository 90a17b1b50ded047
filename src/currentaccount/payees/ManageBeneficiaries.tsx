import {useState} from 'react';
import {useTitle} from '@/shared/hooks/useTitle';
import {Empty} from '@/shared/ui/Empty';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Cont} from '../constants/Cont';
import {RouteConst} from '../constants/RouteConst';
import {Mpin} from '../passcode/Mpin';
import type {Payee, ScreenProps} from '../routeTypes';
import {Page} from '../widgets/Page';
import {type ModalDetails, PopUpModal} from '../widgets/PopUpModal';
import {BankToggle} from './BankToggle';
import {BeneficiaryCard} from './BeneficiaryCard';
import type {Beneficiary} from './payeeRequests';
import {useBeneficiaries} from './useBeneficiaries';

const question: ModalDetails = {
  modalType: 'confirm',
  modalText: Cont.are_you_sure_you_want_to_delete_this_beneficiary,
};

const toPayee = (saved: Beneficiary, isWithinBank: boolean): Payee => ({
  isWithinBank,
  Beneficiary_name: `${saved.beneficiaryName ?? ''}`,
  accountNo: (isWithinBank ? saved.beneficiaryMobileNumber : saved.beneficiaryAccountNumber) ?? '',
  ifscCode: saved.beneficiaryIfsc ?? '',
  isBeneficiary: true,
  mobileNo: saved.beneficiaryMobileNumber,
  beneficiaryId: saved.beneficiaryId,
});

export function ManageBeneficiaries({navigation, route}: ScreenProps<'ManageBeneficiary'>) {
  const payees = useBeneficiaries(route.params?.isWithinBank !== false);
  const {isWithinBank, beneficiaries, deletion} = payees;
  const [open, setOpen] = useState<Beneficiary>();
  useTitle(deletion?.step === 'passcode' ? RouteConst.VerifyPasscode : RouteConst.Manage_Beneficiary);

  function switchSide(withinBank: boolean) {
    setOpen(undefined);
    payees.setWithinBank(withinBank);
  }

  if (deletion?.step === 'passcode') {
    return <Mpin handleClick={passcode => payees.remove(deletion.beneficiaryId, passcode)} />;
  }
  const add = () => navigation.navigate('AddBeneficiary', {isWithinBank});
  return (
    <Page isBusy={payees.isBusy} footer={<MyButtonPaper title={Cont.AddBeneficiary} onPress={add} />}>
      <BankToggle isWithinBank={isWithinBank} onChange={switchSide} />
      {beneficiaries.length === 0 && <Empty text={Cont.you_havent_added_any_beneficiary_yet} />}
      {beneficiaries.map((saved, place) => (
        <BeneficiaryCard
          key={saved.beneficiaryId ?? place}
          beneficiary={saved}
          isWithinBank={isWithinBank}
          isOpen={saved === open}
          onToggle={() => setOpen(saved === open ? undefined : saved)}
          onDelete={payees.askToDelete}
          onSend={() => navigation.navigate('EnterAmount', toPayee(saved, isWithinBank))}
        />
      ))}
      {deletion?.step === 'question' && (
        <PopUpModal
          modalDetails={question}
          onModalClose={() => payees.confirm(deletion.beneficiaryId)}
          onBack={payees.cancelDeletion}
        />
      )}
      {deletion?.step === 'result' && (
        <PopUpModal modalDetails={deletion.result} onModalClose={payees.closeResult} />
      )}
    </Page>
  );
}
