import {StyleSheet} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';

interface Props {
  picture: PictureName;
  text?: string | number;
  /** What a screen reader says. It names the person, since a list has many of these buttons. */
  label: string;
  hasArrow?: boolean;
  onPress: () => void;
}

/** A button that calls a person or opens their figures. */
export const Pill = ({picture, text, label, hasArrow, onPress}: Props) => (
  <Touch accessibilityLabel={label} onPress={onPress}>
    <Row gap={4} style={styles.pill}>
      <Picture name={picture} size={16} color={COLORS.color_075EE8} />
      <Txt weight="medium" tone="link">
        {text}
      </Txt>
      {hasArrow && <Picture name="arrowRight" size={16} color={COLORS.color_075EE8} />}
    </Row>
  </Touch>
);

const styles = StyleSheet.create({
  pill: {minHeight: 36, paddingHorizontal: 12, borderRadius: 18, backgroundColor: COLORS.color_F4F5FF},
});
