import {createContext, type ReactNode, useRef} from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

/** Brings a view of the nearest `Scroll` into sight. Of several that ask at once, the first is heard. */
export const Reveal = createContext((_view: View) => {});

/** What is shown along with an error: the field above it. */
const LEAD = 80;

interface Props extends Pick<ScrollViewProps, 'style' | 'refreshControl'> {
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The part of a screen, dialog or sheet that scrolls. When the keyboard makes it shrink, Android keeps the focused
 * field in view by itself.
 */
export function Scroll({contentStyle, children, ...scroll}: Props) {
  const frame = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const sight = useRef({top: 0, height: 0});
  const isRevealing = useRef(false);

  const reveal = (view: View) => {
    if (isRevealing.current || !content.current) return;
    isRevealing.current = true;
    queueMicrotask(() => {
      isRevealing.current = false;
    });
    view.measureLayout(content.current, (_left, top, _width, height) => {
      const {top: first, height: room} = sight.current;
      if (top - LEAD < first) frame.current?.scrollTo({y: Math.max(top - LEAD, 0)});
      else if (top + height > first + room) frame.current?.scrollTo({y: top + height - room});
    });
  };

  return (
    <ScrollView
      {...scroll}
      ref={frame}
      // Else the first tap on a button would only put the keyboard away.
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
      scrollEventThrottle={100}
      onScroll={({nativeEvent}) => {
        sight.current.top = nativeEvent.contentOffset.y;
      }}
      onLayout={({nativeEvent}) => {
        sight.current.height = nativeEvent.layout.height;
      }}
      contentContainerStyle={styles.grow}
    >
      <View ref={content} collapsable={false} style={[styles.grow, contentStyle]}>
        <Reveal value={reveal}>{children}</Reveal>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({grow: {flexGrow: 1}});
