import {StyleSheet} from 'react-native';
import {readFigure} from '@/shared/readFigure';
import {Card} from '@/shared/ui/Card';
import {Column} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {currencyFormat} from '../amounts';
import {Cont} from '../constants/Cont';
import {currentAccountsOf} from '../state/customerProfile';
import {useHolder} from '../state/store';

export function BalanceScreen() {
  const current = currentAccountsOf(useHolder('customerProfile'))
    .map(({balance}) => readFigure(balance?.availableBalance))
    .find(Boolean);
  const sweep = useHolder('doriBalance');
  if (!current && !sweep) return null;
  return (
    <Card row style={styles.card}>
      {!!current && <Balance title={Cont.CurrentBalance} value={current} />}
      {sweep && <Balance title={Cont.SweepBalance} value={Math.max(readFigure(sweep.balance) || 0, 0)} />}
    </Card>
  );
}

const Balance = ({title, value}: {title: string; value: number}) => (
  <Column gap={4} style={styles.balance}>
    <Txt size={12} weight="medium" tone="muted">
      {title}
    </Txt>
    <Txt size={18} weight="bold">
      {currencyFormat(value)}
    </Txt>
  </Column>
);

const styles = StyleSheet.create({
  // A figure that doesn't fit beside the other goes under it, in one piece.
  card: {flexWrap: 'wrap', padding: 16},
  balance: {flexGrow: 1},
});
