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

/** How often a button in the screen's footer has been pressed: an error that stays is brought into sight each time. */
export const Submissions = createContext(0);

/** Tells the nearest `Scroll` which field is to stay in sight when the keyboard takes its room. */
export const KeepInSight = createContext<((field: View | null) => void) | undefined>(undefined);

/** What is shown along with an error: the field above it. */
const LEAD = 80;

interface Props extends Pick<ScrollViewProps, 'style' | 'refreshControl'> {
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The part of a screen, dialog or sheet that scrolls. */
export function Scroll({contentStyle, children, ...scroll}: Props) {
  const frame = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const shown = useRef({top: 0, height: 0});
  const focused = useRef<View>(null);
  const isRevealing = useRef(false);

  const scrollTo = (view: View, lead: number) => {
    if (!content.current) return;
    view.measureLayout(content.current, (_left, top, _width, height) => {
      const {top: first, height: room} = shown.current;
      if (top - lead < first) frame.current?.scrollTo({y: Math.max(top - lead, 0)});
      else if (top + height > first + room) frame.current?.scrollTo({y: top + height - room});
    });
  };
  const reveal = (view: View) => {
    if (isRevealing.current) return;
    isRevealing.current = true;
    queueMicrotask(() => {
      isRevealing.current = false;
    });
    scrollTo(view, LEAD);
  };
  const keep = (field: View | null) => {
    focused.current = field;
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
        shown.current.top = nativeEvent.contentOffset.y;
      }}
      onLayout={({nativeEvent}) => {
        const hasShrunk = nativeEvent.layout.height < shown.current.height;
        shown.current.height = nativeEvent.layout.height;
        if (hasShrunk && focused.current) scrollTo(focused.current, 0);
      }}
      contentContainerStyle={styles.grow}
    >
      <View ref={content} collapsable={false} style={[styles.grow, contentStyle]}>
        <Reveal value={reveal}>
          <KeepInSight value={keep}>{children}</KeepInSight>
        </Reveal>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({grow: {flexGrow: 1}});
