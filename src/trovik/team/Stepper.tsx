import {Row} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';

interface Props {
  unit: 'month' | 'year';
  value: string | number;
  isFirst?: boolean;
  isLast: boolean;
  onStep: (step: -1 | 1) => void;
}

/** A month or a year between two arrows. */
export const Stepper = ({unit, value, isFirst = false, isLast, onStep}: Props) => (
  <Row gap={0}>
    <Arrow
      sign={CommonConst.LEFT_ARROW}
      label={`Previous ${unit}`}
      disabled={isFirst}
      onPress={() => onStep(-1)}
    />
    <Txt size={16} weight="semiBold" numberOfLines={1}>
      {value}
    </Txt>
    <Arrow
      sign={CommonConst.RIGHT_ARROW}
      label={`Next ${unit}`}
      disabled={isLast}
      onPress={() => onStep(1)}
    />
  </Row>
);

const Arrow = ({sign, ...button}: {sign: string; label: string; disabled: boolean; onPress: () => void}) => (
  <IconButton {...button}>
    <Txt size={20} color={button.disabled ? COLORS.greyish : COLORS.color_075EE8}>
      {sign}
    </Txt>
  </IconButton>
);
