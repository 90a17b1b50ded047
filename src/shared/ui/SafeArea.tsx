import {type ReactNode, useRef, useState} from 'react';
import {Keyboard, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {forgetTouch, hearTouch} from './impatience';
import {useKeyboard} from './useKeyboard';

interface Props {
  /** The colours behind the status bar and the navigation bar. */
  topColor?: string;
  bottomColor?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Keeps its children clear of the system's bars and the keyboard. It must fill its window. From Android 15 on the app
 * is drawn under all three. If the system resizes the window instead, nothing is covered, and no room is added.
 */
export function SafeArea({topColor, bottomColor, style, children}: Props) {
  const {top, bottom, left, right} = useSafeAreaInsets();
  const window = useRef<View>(null);
  const [height, setHeight] = useState(0);
  const [keyboardTop, setKeyboardTop] = useState(
    () => (Keyboard.isVisible() && Keyboard.metrics()?.screenY) || NO_KEYBOARD,
  );
  useKeyboard(
    ({screenY}) => {
      setKeyboardTop(screenY);
      // If the system has resized the window for the keyboard, `onLayout` comes later, and there would be room for two.
      window.current?.measure((_x, _y, _width, now) => setHeight(now));
    },
    () => setKeyboardTop(NO_KEYBOARD),
  );
  const covered = height - keyboardTop;
  return (
    <View
      ref={window}
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
      {...clicks}
      onStartShouldSetResponderCapture={touch => hearTouch(touch, {left, top})}
      style={styles.fill}
    >
      <View style={{height: top, backgroundColor: topColor}} />
      <View style={[styles.fill, {marginLeft: left, marginRight: right}, style]}>{children}</View>
      <View style={covered > bottom ? {height: covered} : {height: bottom, backgroundColor: bottomColor}} />
    </View>
  );
}

/** React Native's types lack this event. Android sends it only for a screen reader or a key, never for a finger. */
const clicks = {onClickCapture: forgetTouch};

const NO_KEYBOARD = Number.POSITIVE_INFINITY;

const styles = StyleSheet.create({fill: {flex: 1}});
