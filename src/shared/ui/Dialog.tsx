import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {CloseButton} from './CloseButton';
import {Panel, type PanelProps} from './Panel';
import {useSkin} from './skin';
import {GUTTER, RADIUS, TARGET} from './tokens';
import {Window} from './Window';

interface Props extends PanelProps {
  /** Rendered above the title, such as a picture. It doesn't scroll. */
  head?: ReactNode;
  /** Called by the back key, which does nothing without it. */
  onBack?: () => void;
  /** Called by a cross, which is rendered only with it. */
  onClose?: () => void;
  /** Style of the box. */
  style?: StyleProp<ViewStyle>;
}

/** A box in the middle of the screen, shown while it is rendered. */
export function Dialog({head, onBack, onClose, style, ...panel}: Props) {
  const {colors} = useSkin();
  return (
    <Window label={panel.title} onBack={onBack} style={styles.place}>
      <View style={[styles.box, onClose && styles.underCross, {backgroundColor: colors.surface}, style]}>
        {!!head && <View style={styles.head}>{head}</View>}
        <Panel {...panel} />
        {onClose && <CloseButton onPress={onClose} />}
      </View>
    </Window>
  );
}

const styles = StyleSheet.create({
  place: {width: '100%', maxWidth: 480, padding: GUTTER},
  box: {flexShrink: 1, paddingTop: 12, borderRadius: RADIUS.card, overflow: 'hidden'},
  underCross: {paddingTop: TARGET - 8},
  head: {alignItems: 'center', paddingHorizontal: GUTTER, paddingTop: 4},
});
