import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';

interface Look {
  fill: string;
  line: string;
  ink?: string;
}

const plain: Look = {fill: COLORS.white, line: COLORS.black};

const byAuthor: Record<string, Look | undefined> = {
  [CommonConst.TASK_AUTO]: {fill: '#FDE6E6', line: '#E40000'},
  [CommonConst.TASK_MANUAL]: {fill: '#FDF6D4', line: '#D0B10D'},
};

/** The second chip of a card. On its stronger yellow the colour of the line could not be read. */
const secondByAuthor: typeof byAuthor = {
  ...byAuthor,
  [CommonConst.TASK_MANUAL]: {fill: '#F3D017', line: '#D0B10D', ink: COLORS.color_292C31},
};

interface Props {
  title?: string | null;
  createdBy?: string | null;
  lines: number;
  isSecond?: boolean;
  style?: StyleProp<TextStyle>;
}

export function TaskChip({title, createdBy, lines, isSecond, style}: Props) {
  const looks = isSecond ? secondByAuthor : byAuthor;
  const {fill, line, ink} = looks[createdBy ?? ''] ?? plain;
  return (
    <Txt
      size={12}
      weight="medium"
      align="center"
      color={ink ?? line}
      numberOfLines={lines}
      style={[styles.chip, {borderColor: line, backgroundColor: fill}, style]}
    >
      {title}
    </Txt>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: RADIUS.control,
  },
});
