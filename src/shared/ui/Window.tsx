import {type ReactNode, useEffect, useState} from 'react';
import {
  Animated,
  Easing,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {SafeArea} from './SafeArea';
import {GuideFields} from './Scroll';
import {useSkin} from './skin';
import {InWindow} from './Touch';

interface Props {
  /** What a screen reader calls the window. */
  label?: string;
  /** Where the box stands. */
  place?: 'center' | 'bottom';
  /** Called by the back key, which does nothing without it. */
  onBack?: () => void;
  /** Called by a press beside the box. */
  onOutside?: () => void;
  /** Colour over what lies beneath, instead of the skin's. */
  dimmer?: string;
  /** Style of the box. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

let openWindows = 0;
let lastClosedAt = Number.NEGATIVE_INFINITY;

/** Whether no window has been open for so many milliseconds. */
export const isWithoutWindowFor = (ms: number) => openWindows === 0 && performance.now() - lastClosedAt >= ms;

/**
 * A box over everything else, shown while it is rendered. Its background fades in, and it slides in from the bottom.
 */
export function Window({
  label = 'Message',
  place = 'center',
  onBack,
  onOutside,
  dimmer,
  style,
  children,
}: Props) {
  const {colors} = useSkin();
  const {height} = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(height));
  useEffect(() => {
    const sliding = Animated.timing(offset, {
      toValue: 0,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    sliding.start();
    return () => sliding.stop();
  }, [offset]);

  useEffect(() => {
    openWindows += 1;
    return () => {
      openWindows -= 1;
      lastClosedAt = performance.now();
    };
  }, []);

  return (
    <Modal aria-label={label} transparent animationType="fade" onRequestClose={() => onBack?.()}>
      {/* A window has insets of its own. */}
      <SafeAreaProvider style={{backgroundColor: dimmer ?? colors.dimmer}}>
        <SafeArea bottomColor={place === 'bottom' ? colors.surface : undefined} style={styles[place]}>
          {/* Hidden from a screen reader, whose user has the box's own buttons. */}
          {onOutside && (
            <Pressable
              accessible={false}
              focusable={false}
              onPress={onOutside}
              style={StyleSheet.absoluteFill}
            />
          )}
          <Animated.View style={[styles.box, style, {transform: [{translateY: offset}]}]}>
            {/* Fields in the window must neither scroll the screen behind it nor lead there. */}
            <GuideFields value={undefined}>
              <InWindow value>{children}</InWindow>
            </GuideFields>
          </Animated.View>
        </SafeArea>
      </SafeAreaProvider>
    </Modal>
  );
}

const styles = StyleSheet.create({
  center: {justifyContent: 'center', alignItems: 'center'},
  bottom: {justifyContent: 'flex-end', alignItems: 'center'},
  box: {flexShrink: 1},
});
