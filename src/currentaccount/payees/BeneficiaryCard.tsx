import Trash from 'lucide-react-native/icons/trash';
import {Button, ButtonRow} from '@/shared/ui/Button';
import {Column, Divider} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {Color} from '../look/theme';
import {FoldingCard} from '../widgets/FoldingCard';
import type {Beneficiary} from './payeeRequests';

interface Props {
  beneficiary: Beneficiary;
  isWithinBank: boolean;
  isOpen: boolean;
  onToggle: () => void;
  onDelete: (beneficiaryId: string) => void;
  onSend: () => void;
}

export const BeneficiaryCard = ({
  beneficiary,
  beneficiary: {beneficiaryId},
  isWithinBank,
  onDelete,
  onSend,
  ...folding
}: Props) => (
  <FoldingCard
    {...folding}
    head={
      <Column fill gap={0}>
        <Txt size={16} weight="medium" color={Color.VANTOR_RED}>
          {`${beneficiary.beneficiaryName ?? ''}`.toUpperCase()}
        </Txt>
        <Txt tone="muted">{beneficiary.beneficiaryMobileNumber}</Txt>
      </Column>
    }
  >
    {!isWithinBank && (
      <>
        <Txt>{Cont.bank + (beneficiary.beneficiaryBankName ?? '')}</Txt>
        <Txt>{`${Cont.ac_number} ${beneficiary.beneficiaryAccountNumber ?? ''}`}</Txt>
        <Txt>{`${Cont.bene_ifsc} ${beneficiary.beneficiaryIfsc ?? ''}`}</Txt>
        <Divider />
      </>
    )}
    <ButtonRow>
      {!!beneficiaryId && (
        <Button
          small
          kind="text"
          title={Cont.DELETE}
          color={Color.VANTOR_RED}
          icon={<Trash size={18} color={Color.VANTOR_RED} />}
          onPress={() => onDelete(beneficiaryId)}
        />
      )}
      <Button small kind="text" title={Cont.SendMoney} onPress={onSend} />
    </ButtonRow>
  </FoldingCard>
);
