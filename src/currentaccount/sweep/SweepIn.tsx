import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Landmark from 'lucide-react-native/icons/landmark';
import {type ReactNode, useState} from 'react';
import {Card} from '@/shared/ui/Card';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {Link} from '@/shared/ui/Link';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Txt} from '@/shared/ui/Txt';
import {currencyFormat} from '../amounts';
import {Cont} from '../constants/Cont';
import {amountField} from '../hooks/useEntries';
import {Color} from '../look/theme';
import {Mpin} from '../passcode/Mpin';
import type {ScreenProps} from '../routeTypes';
import type {Figure} from '../state/customerProfile';
import {Emblem} from '../widgets/Emblem';
import {useSweepIn} from './useSweepIn';

/** Brings money back from the sweep account into the current account. */
export function SweepIn(screen: ScreenProps<'SweepIn'>) {
  const {currentBalance, sweepBalance, amount, asksPasscode, proceed, handleClick} = useSweepIn(screen);
  const [isOpen, setOpen] = useState(false);
  const Arrow = isOpen ? ChevronUp : ChevronDown;

  if (asksPasscode) return <Mpin movesMoney handleClick={handleClick} />;
  return (
    <Screen footer={isOpen && <MyButtonPaper title={Cont.SweepIn} onPress={proceed} />}>
      <AccountCard name={Cont.vantor_payment_bank} balance={currentBalance} end={<Emblem Icon={Landmark} />}>
        <Txt tone="muted">{Cont.balance_exeeds_inr_2_lacs_msg}</Txt>
      </AccountCard>
      <AccountCard
        name={Cont.sweep_out_account}
        balance={sweepBalance}
        end={
          <Link
            title={Cont.Transfer}
            accessibilityRole="button"
            aria-expanded={isOpen}
            icon={<Arrow size={20} color={Color.BLUE_BG} />}
            onPress={() => setOpen(!isOpen)}
          />
        }
      >
        {isOpen ? (
          <CustomTextInput label={Cont.transfer_amount_to_vtm} {...amountField} {...amount} />
        ) : (
          <Txt tone="muted">{Cont.balance_excess_inr_2_lacs}</Txt>
        )}
      </AccountCard>
    </Screen>
  );
}

interface AccountProps {
  name: string;
  balance?: Figure;
  end: ReactNode;
  children: ReactNode;
}

const AccountCard = ({name, balance, end, children}: AccountProps) => (
  <Card gap={12}>
    <Row>
      <Column fill gap={0}>
        <Heading color={Color.COLOR_15156A}>{name}</Heading>
        <Txt size={20} weight="bold" color={Color.VANTOR_RED}>
          {currencyFormat(balance)}
        </Txt>
      </Column>
      {end}
    </Row>
    <Divider />
    {children}
  </Card>
);
