// The rows of a bill: a label at the left, its value at the right.
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Colors} from '../shell/tokens';
import type {BillChoice} from './FieldDescriptor';

const LabelRow = ({label, children}: {label: string; children: ReactNode}) => (
  <Row gap={12} justify="space-between">
    <Txt size={16} color={Colors.COLOR_393939} style={styles.label}>
      {label}
    </Txt>
    {children}
  </Row>
);

export const FieldLabelValue = ({label, value}: {label: string; value: string}) => (
  <LabelRow label={label}>
    <Txt fill size={16} weight="semiBold" color={Colors.COLOR_9F9F9F} align="right">
      {value}
    </Txt>
  </LabelRow>
);

interface Props {
  label: string;
  bill?: BillChoice;
  onPress?: () => void;
}

/** The amount of the chosen bill, if there are several. A press lets the user choose another. */
export const FieldMultipleLabelValue = ({label, bill, onPress}: Props) => (
  <LabelRow label={label}>
    {bill && (
      <Touch
        accessibilityLabel={[label, bill.billAmount].filter(Boolean).join(' ')}
        onPress={onPress}
        style={styles.target}
      >
        <Txt size={16} weight="semiBold" tone="link" align="right" style={styles.amount}>
          {bill.billAmount}
        </Txt>
      </Touch>
    )}
  </LabelRow>
);

const styles = StyleSheet.create({
  label: {maxWidth: '55%'},
  // The touch area reaches into the gaps, so that the row is as high as the others.
  target: {flex: 1, marginVertical: -12},
  amount: {textDecorationLine: 'underline'},
});
