import ArrowDownLeft from 'lucide-react-native/icons/arrow-down-left';
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Span, Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {Color} from '../look/theme';
import {FoldingCard} from '../widgets/FoldingCard';
import {cardFields} from './cardFields';
import type {Account, StatementEntry} from './statement';

const credit = {
  Icon: ArrowDownLeft,
  color: Color.COLOR_5AC578,
  word: Cont.creditedText,
  sign: '+',
  verb: Cont.credited_to,
};
const debit = {
  Icon: ArrowUpRight,
  color: Color.COLOR_FB8416,
  word: Cont.debitedText,
  sign: '-',
  verb: Cont.debited_from,
};

export function TransactionListItem({element, account}: {element: StatementEntry; account: Account}) {
  const [isOpen, setOpen] = useState(false);
  const {isCredit, amount, currency, narration, details} = cardFields[account];
  const {Icon, color, word, sign, verb} = isCredit(element) ? credit : debit;
  const text = (field: string) => `${element[field] ?? ''}`;
  const head = (
    <>
      <Icon color={color} />
      <View style={styles.title}>
        <Txt weight="semiBold" color={color}>
          {word}
        </Txt>
        <Txt size={12} tone="muted">
          {text('postedTxnDate')}
        </Txt>
      </View>
      <Txt weight="semiBold" align="right" style={styles.amount}>{`${sign}₹ ${text(amount)}`}</Txt>
    </>
  );
  return (
    <FoldingCard head={head} isOpen={isOpen} onToggle={() => setOpen(!isOpen)} style={styles.card}>
      <Txt weight="bold">{`${currency}${text(amount)} ${verb}${Cont.your_account}`}</Txt>
      {!!narration && <Txt>{text(narration).replaceAll('-', ' ')}</Txt>}
      {details.map(([label, field]) => (
        <Txt key={label} tone="muted">
          {`${label} `}
          <Span weight="bold" tone="text">
            {text(field)}
          </Span>
        </Txt>
      ))}
    </FoldingCard>
  );
}

const styles = StyleSheet.create({
  card: {marginBottom: 8, paddingVertical: 8},
  title: {flexGrow: 1},
  amount: {flexShrink: 1},
});
