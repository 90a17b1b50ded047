// The parts that the scanner's confirmations and results share.
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from '@/shared/ui/Button';
import {Detail} from '@/shared/ui/Detail';
import {Row} from '@/shared/ui/layout';
import {Span} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {DualButtonWrapper} from '@/trovik/core/widgets/DualButtonWrapper';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {Figure} from '../deviceRecords';

/** Makes bold what is between two "(b)" on one line. To be used inside a `Txt`. */
export const formatMessage = (text: string | undefined): ReactNode[] =>
  (text ?? '').split(/\(b\)(.*?)\(b\)/).map((run, position) =>
    position % 2 === 0 ? (
      run
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: only its position identifies a part of the text
      <Span key={position} weight="bold">
        {run}
      </Span>
    ),
  );

type Pair = [label: string, value?: Figure];

export const DetailsRow = ({left, right}: {left: Pair; right: Pair}) => (
  <Row align="flex-start" justify="space-between" style={styles.details}>
    <Detail label={left[0]} value={left[1]} style={styles.detail} />
    <Detail label={right[0]} value={right[1]} align="right" style={styles.detail} />
  </Row>
);

export const BoxDetails = ({id, count}: {id?: string; count?: Figure}) => (
  <DetailsRow left={[CommonConst.BOX_ID_OR_IMEI_ID, id]} right={[CommonConst.NUMBER_OF_DEVICES, count]} />
);

interface ButtonsProps {
  /** Sent by the bank. With the text "true" there is only an "OK" button, which acts as the left one. */
  hideButton?: unknown;
  left: {label: string; onPress: () => void};
  right: {label: string; onPress: () => void; icon?: ReactNode};
}

export const SheetButtons = ({hideButton, left, right}: ButtonsProps) =>
  hideButton === CommonConst.TRUE ? (
    <Button title={CommonConst.LABEL_BUTTON_OK} onPress={left.onPress} />
  ) : (
    <DualButtonWrapper leftButton={left} rightButton={right} />
  );

const styles = StyleSheet.create({
  details: {padding: 12, borderRadius: RADIUS.control, backgroundColor: COLORS.color_F4F5FF},
  detail: {flexShrink: 1},
});
