import {useRef, useState} from 'react';
import {Animated, type GestureResponderEvent, StyleSheet, useWindowDimensions, View} from 'react-native';
import {CloseButton} from './CloseButton';
import {Panel, type PanelProps} from './Panel';
import {useSkin} from './skin';
import {Touch} from './Touch';
import {Heading} from './Txt';
import {GREATEST_WIDTH, GUTTER, RADIUS, TARGET} from './tokens';
import {Window} from './Window';

/** A sheet can be left only in those ways for which the caller gives a function. */
interface SheetProps extends PanelProps {
  /** What a screen reader calls the sheet, if not by its title. */
  label?: string;
  /** Called by a cross, which is rendered only with it. */
  onClose?: () => void;
  /** Called by the back key, which does nothing without it. */
  onBack?: () => void;
  /** Called by a press beside the sheet. */
  onOutside?: () => void;
  /** Called by a press on a grab bar, which is rendered only with it. */
  onGrip?: () => void;
  /** Called when the sheet is dragged down by a grab bar, which is rendered only with it. */
  onDrag?: () => void;
  /** The sheet's height, as a part of the window's. It grows if its texts need more, unless it is `bare`. */
  height?: number;
  /** The children have their own margins, scrolling and buttons, like a `Panel` or an `OptionList`. */
  bare?: boolean;
}

/** A box at the foot of the screen, shown while it is rendered. */
export function Sheet({
  title,
  label = title,
  onClose,
  onBack,
  onOutside,
  onGrip,
  onDrag,
  height,
  bare,
  ...panel
}: SheetProps) {
  const {colors} = useSkin();
  const window = useWindowDimensions();
  const {offset, handlers} = useDrag(onDrag);
  const hasGrip = !!(onGrip ?? onDrag);
  return (
    <Window
      label={label}
      place="bottom"
      onBack={onBack}
      onOutside={onOutside}
      style={[
        styles.place,
        !!height && (bare ? {height: window.height * height} : {minHeight: `${height * 100}%`}),
      ]}
    >
      <Animated.View
        style={[styles.box, {backgroundColor: colors.surface, transform: [{translateY: offset}]}]}
      >
        {onGrip && (
          <Touch accessibilityLabel="Close" onPress={onGrip} style={styles.grip}>
            <View style={styles.bar} />
          </Touch>
        )}
        {onDrag && (
          <View {...handlers} style={styles.handle}>
            <View style={styles.bar} />
          </View>
        )}
        <View style={[styles.head, !hasGrip && styles.top, !hasGrip && onClose && styles.besideCross]}>
          {!!title && (
            <Heading size={18} align={hasGrip ? 'center' : undefined}>
              {title}
            </Heading>
          )}
        </View>
        {bare ? panel.children : <Panel {...panel} underTitle={!!title} />}
        {onClose && <CloseButton onPress={onClose} />}
      </Animated.View>
    </Window>
  );
}

const FAR_ENOUGH = 80;

function useDrag(onDrag?: () => void) {
  const [offset] = useState(() => new Animated.Value(0));
  const start = useRef(0);
  const way = ({nativeEvent}: GestureResponderEvent) => Math.max(0, nativeEvent.pageY - start.current);
  const springBack = () => Animated.spring(offset, {toValue: 0, useNativeDriver: true}).start();
  const handlers = {
    onStartShouldSetResponder: () => true,
    onResponderGrant: ({nativeEvent}: GestureResponderEvent) => {
      start.current = nativeEvent.pageY;
    },
    onResponderMove: (event: GestureResponderEvent) => offset.setValue(way(event)),
    onResponderRelease: (event: GestureResponderEvent) =>
      way(event) > FAR_ENOUGH ? onDrag?.() : springBack(),
    onResponderTerminate: springBack,
  };
  return {offset, handlers};
}

const styles = StyleSheet.create({
  place: {width: '100%', maxWidth: GREATEST_WIDTH, marginTop: 24},
  box: {flexGrow: 1, flexShrink: 1, borderTopLeftRadius: RADIUS.sheet, borderTopRightRadius: RADIUS.sheet},
  grip: {alignSelf: 'center', paddingHorizontal: 24},
  handle: {height: TARGET, alignItems: 'center', justifyContent: 'center'},
  bar: {width: 60, height: 8, borderRadius: 4, backgroundColor: '#D9D9D9'},
  head: {paddingHorizontal: GUTTER},
  top: {paddingTop: 12},
  besideCross: {minHeight: TARGET, paddingRight: TARGET + 8},
});
