import {StyleSheet} from 'react-native';
import {Button} from '@/shared/ui/Button';
import {Column, Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {DetailValue, OutletDetailRow} from '../records';

const CHECK_NOW = 'checkNow';

/** A detail of an outlet, or a use case with a button, which its figures replace once they are loaded. */
export function OutletDetail({row, onCheck}: {row: OutletDetailRow; onCheck: (useCase: string) => void}) {
  const {key, value, useCase: figures} = row;
  const [text, code] = value;
  return (
    <Column gap={4} justify="center" style={styles.row}>
      <Row>
        <Txt fill weight="semiBold" numberOfLines={1}>
          {key}
        </Txt>
        <Value value={value} />
        {text === CHECK_NOW && !figures && (
          <Button
            small
            kind="text"
            title={CommonConst.LABEL_CHECK_NOW}
            onPress={() => onCheck(code ?? '')}
            style={styles.button}
          />
        )}
      </Row>
      {figures?.map((figure, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two figures may have the same name
        <Row key={position}>
          <Txt fill tone="muted" numberOfLines={1}>
            {figure.key}
          </Txt>
          <Value value={figure.value} />
        </Row>
      ))}
    </Column>
  );
}

const Value = ({value: [text, colour]}: {value: DetailValue}) =>
  text !== CHECK_NOW && (
    <Txt align="right" color={colour ?? COLORS.black} numberOfLines={4} style={styles.value}>
      {text}
    </Txt>
  );

const styles = StyleSheet.create({
  row: {minHeight: 48, paddingVertical: 8, borderTopWidth: 1, borderColor: COLORS.grey89},
  button: {marginVertical: -8, paddingHorizontal: 0},
  value: {maxWidth: '55%'},
});
