import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Choice} from '@/shared/ui/Choice';
import {Column, Row} from '@/shared/ui/layout';
import {useSkin} from '@/shared/ui/skin';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Color} from '@/trovik/onboarding/common/widgets/theme';
import {Cont} from '../common/tables/Cont';

interface Props {
  name: string;
  price: string;
  isChosen: boolean;
  onPress: () => void;
  /** What is charged, and when. */
  children: ReactNode;
}

export function PlanBox({name, price, isChosen, onPress, children}: Props) {
  const {colors} = useSkin();
  return (
    <Choice
      kind="radio"
      checked={isChosen}
      onPress={onPress}
      style={[styles.box, {borderColor: isChosen ? Color.COLOR_01A3FF : colors.line}]}
    >
      <Column gap={4} fill>
        <Row align="flex-start">
          <Txt size={16} weight="semiBold" fill>
            {name}
          </Txt>
          <Column gap={0} align="flex-end">
            <Txt size={16} weight="semiBold" tone="success">
              {price}
            </Txt>
            <Txt size={12} tone="muted">
              {Cont.GST}
            </Txt>
          </Column>
        </Row>
        <Txt size={12}>{children}</Txt>
      </Column>
    </Choice>
  );
}

const styles = StyleSheet.create({box: {paddingHorizontal: 12, borderWidth: 2, borderRadius: RADIUS.card}});
