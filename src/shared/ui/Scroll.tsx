import {createContext, type ReactNode, useRef, useState} from 'react';
import {
  Keyboard,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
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

/**
 * Tells the nearest `Scroll` which field is to stay in sight when the keyboard takes its room, and which button below
 * the field along with it.
 */
export const KeepInSight = createContext<((field: View | null, button?: View | null) => void) | undefined>(
  undefined,
);

/** What is shown along with an error: the field above it. */
const LEAD = 80;

/** Between a focused field and what covers the form. */
const CLEARANCE = 16;

/** Between the end of a form's last text field and that of its buttons lies less: a link, a line of help or a date. */
const LAST = 170;

/** Less than this below the edge is padding, and no content. */
const PADDING = 8;

interface Props extends Pick<ScrollViewProps, 'style' | 'refreshControl'> {
  contentStyle?: StyleProp<ViewStyle>;
  /** After the content, outside its padding: the buttons, in sight along with the last field. */
  foot?: ReactNode;
  children: ReactNode;
}

interface Span {
  top: number;
  bottom: number;
}

/** The part of a screen, dialog or sheet that scrolls. While more follows, its lower edge is shaded. */
export function Scroll({contentStyle, foot, children, ...scroll}: Props) {
  const frame = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const shown = useRef({top: 0, height: 0, of: 0});
  const kept = useRef<{field: View | null; button?: View | null}>(null);
  const isRevealing = useRef(false);
  const hasFoot = useRef(false);
  const [goesOn, setGoesOn] = useState(false);

  const follow = (now: Partial<typeof shown.current>) => {
    const {top, height, of} = Object.assign(shown.current, now);
    setGoesOn(of - top - height > PADDING);
  };
  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
    follow({top: nativeEvent.contentOffset.y});

  const measure = (view: View, then: (span: Span) => void) => {
    if (!content.current) return;
    view.measureLayout(content.current, (_left, top, _width, height) => then({top, bottom: top + height}));
  };
  const show = ({top, bottom}: Span) => {
    const {top: first, height: room} = shown.current;
    if (top < first) frame.current?.scrollTo({y: Math.max(top, 0)});
    else if (bottom > first + room) frame.current?.scrollTo({y: bottom - room});
  };

  const reveal = (view: View) => {
    if (isRevealing.current) return;
    isRevealing.current = true;
    queueMicrotask(() => {
      isRevealing.current = false;
    });
    measure(view, ({top, bottom}) => show({top: top - LEAD, bottom}));
  };

  const showKept = (before?: {top: number; height: number}) => {
    const {field, button} = kept.current ?? {};
    if (!field) return;
    measure(field, ({top, bottom}) => {
      // Whoever has scrolled away from the field stays there.
      if (before && (bottom <= before.top || top >= before.top + before.height)) return;
      // Of a field that doesn't fit, Android shows the line with the caret.
      if (bottom - top + CLEARANCE > shown.current.height) return;
      show({top, bottom: bottom + CLEARANCE});
      const showTo = (end: number) => {
        if (end - top <= shown.current.height) show({top, bottom: end});
      };
      if (button) measure(button, ({bottom: end}) => showTo(end + CLEARANCE));
      else if (hasFoot.current && shown.current.of - bottom <= LAST) showTo(shown.current.of);
    });
  };
  const keep = (field: View | null, button?: View | null) => {
    kept.current = {field, button};
    // From one field to the next, Android brings it to the very edge of an open keyboard.
    if (Keyboard.isVisible()) showKept();
  };

  return (
    <>
      <ScrollView
        {...scroll}
        ref={frame}
        // Else the first tap on a button would only put the keyboard away.
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        persistentScrollbar
        // Android tells of every frame. Of fewer, it would leave out the last one of a scroll that the app has begun.
        scrollEventThrottle={16}
        onScroll={onScroll}
        // Android may drop the last event of a scroll.
        onScrollEndDrag={onScroll}
        onMomentumScrollEnd={onScroll}
        onContentSizeChange={(_width, of) => {
          follow({of});
          const isFootNew = !!foot && !hasFoot.current;
          hasFoot.current = !!foot;
          // The frame may tell only later that it has grown by the buttons' former place.
          if (isFootNew) requestAnimationFrame(() => showKept());
        }}
        onLayout={({nativeEvent}) => {
          const before = {...shown.current};
          follow({height: nativeEvent.layout.height});
          showKept(before);
        }}
        contentContainerStyle={styles.grow}
      >
        <View ref={content} collapsable={false} style={[styles.grow, contentStyle]}>
          <Reveal value={reveal}>
            <KeepInSight value={keep}>{children}</KeepInSight>
          </Reveal>
        </View>
        {foot}
      </ScrollView>
      {goesOn && <View style={styles.edge} />}
    </>
  );
}

const styles = StyleSheet.create({
  grow: {flexGrow: 1},
  // Dark, as white on white can't be seen. The line stands for the shade on phones that draw none.
  edge: {
    height: 16,
    marginTop: -16,
    borderBottomWidth: 1,
    borderColor: '#0000002E',
    boxShadow: 'inset 0 -12px 10px -10px #00000059',
    pointerEvents: 'none',
  },
});
