import {useState} from 'react';
import {Image, StyleSheet} from 'react-native';
import {Column} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Colors} from '../shell/tokens';
import {billCardTexts, type MyBillItem} from './billCardTexts';
import {CustomBoxShadow, cardShadow} from './CustomBoxShadow';

interface Props {
  bill: MyBillItem;
  takesBookings: boolean;
  onPress: () => void;
}

/** The whole card can be pressed: what looks like its button is only drawn. */
export function BillCard({bill, takesBookings, onPress}: Props) {
  const [now] = useState(Date.now);
  const {heading, paymentLine, action} = billCardTexts(bill, takesBookings, now);
  return (
    <CustomBoxShadow {...cardShadow}>
      <Touch onPress={onPress} style={styles.card}>
        {!!bill.iconUrl && (
          <Image aria-hidden source={{uri: bill.iconUrl}} resizeMode="contain" style={styles.icon} />
        )}
        <Column fill gap={0}>
          <Txt weight="bold">{heading}</Txt>
          <Txt size={12}>{bill.displayRef}</Txt>
          {!!paymentLine && (
            <Txt size={12} tone="muted">
              {paymentLine}
            </Txt>
          )}
        </Column>
        {action && (
          <Column gap={4} style={styles.action}>
            {action.status && (
              <Txt size={12} weight="bold" align="center" color={action.status.color}>
                {action.status.text}
              </Txt>
            )}
            <Txt size={12} weight="bold" tone="inverse" align="center" style={styles.button}>
              {action.button}
            </Txt>
          </Column>
        )}
      </Touch>
    </CustomBoxShadow>
  );
}

const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12},
  icon: {width: 32, height: 32},
  action: {minWidth: 88, maxWidth: '40%'},
  button: {padding: 8, borderRadius: 4, backgroundColor: Colors.COLOR_027bfc},
});
