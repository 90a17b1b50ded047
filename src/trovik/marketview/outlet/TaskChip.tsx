import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';

interface Look {
  fill: string;
  line: string;
  textColor?: string;
}

const plain: Look = {fill: COLORS.white, line: COLORS.black};

const byAuthor: Record<string, Look | undefined> = {
  [CommonConst.TASK_AUTO]: {fill: '#FDE6E6', line: '#E40000'},
  [CommonConst.TASK_MANUAL]: {fill: '#FDF6D4', line: '#D0B10D'},
};

/** For a card's second chip. Its yellow is stronger, so a text in the colour of the line would be hard to read. */
const secondByAuthor: typeof byAuthor = {
  ...byAuthor,
  [CommonConst.TASK_MANUAL]: {fill: '#F3D017', line: '#D0B10D', textColor: COLORS.color_292C31},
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
  const {fill, line, textColor} = looks[createdBy ?? ''] ?? plain;
  return (
    <Txt
      size={12}
      weight="medium"
      align="center"
      color={textColor ?? line}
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
