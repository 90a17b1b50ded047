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
import type {ButtonHandle} from './Button';
import {firstInTurn} from './firstInTurn';
import {useFieldOrder} from './useFieldOrder';

/** Scrolls the nearest `Scroll` to a view within it. If several views ask at once, the first one wins. */
export const Reveal = createContext((_view: View) => {});

/** Counts the presses on buttons in the screen's footer: after each, an error that stays is scrolled to again. */
export const Submissions = createContext(0);

interface FieldGuide extends ReturnType<typeof useFieldOrder> {
  /** Tells which field must stay in view when the keyboard opens, and the button that its key presses. */
  keep: (field: View | null, submit?: ButtonHandle | null) => void;
}

/** What the nearest `Scroll` does for the fields in it. */
export const GuideFields = createContext<FieldGuide | undefined>(undefined);

/** The height that is shown above an error: the field that it belongs to. */
const LEAD = 80;

/** The gap between a focused field and what covers the form. */
const CLEARANCE = 16;

/** The height that is shown below a focused field: what the form asks next. */
const AHEAD = 72;

/** The most that is shown below the last field: fixed texts may stand between it and a photo or a tick. */
const AHEAD_OF_LAST = 240;

/** Less than this beyond an edge is only padding, not content. */
const PADDING = 8;

interface Props extends Pick<ScrollViewProps, 'style' | 'refreshControl'> {
  contentStyle?: StyleProp<ViewStyle>;
  /** The buttons, after the content and outside its padding. They are kept in view together with the last field. */
  foot?: ReactNode;
  children: ReactNode;
}

interface Extent {
  top: number;
  bottom: number;
}

/** The part of a screen, dialog or sheet that scrolls. Its lower edge is shaded while there is more below. */
export function Scroll({contentStyle, foot, children, ...scroll}: Props) {
  const frame = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const shown = useRef({top: 0, height: 0, total: 0});
  const kept = useRef<{field: View | null; submit?: ButtonHandle | null}>(null);
  const hasFoot = useRef(false);
  const [goesOn, setGoesOn] = useState(false);
  const [isFirstToReveal] = useState(firstInTurn);
  const order = useFieldOrder(content);

  const follow = (now: Partial<typeof shown.current>) => {
    const {top, height, total} = Object.assign(shown.current, now);
    setGoesOn(total - top - height > PADDING);
  };
  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
    follow({top: nativeEvent.contentOffset.y});

  const measure = (view: View, then: (extent: Extent) => void) => {
    if (!content.current) return;
    view.measureLayout(content.current, (_left, top, _width, height) => then({top, bottom: top + height}));
  };
  const show = ({top, bottom}: Extent) => {
    const {top: first, height: room} = shown.current;
    if (top < first) frame.current?.scrollTo({y: Math.max(top, 0)});
    else if (bottom > first + room) frame.current?.scrollTo({y: bottom - room});
  };

  const reveal = (view: View) => {
    if (isFirstToReveal()) measure(view, ({top, bottom}) => show({top: top - LEAD, bottom}));
  };

  /**
   * Scrolls to the field with the focus and, as far as there is room, to what the form asks next. `before` is what was
   * in view before the room changed.
   */
  const showKept = (before?: {top: number; height: number}) => {
    const {field, submit} = kept.current ?? {};
    if (!field) return;
    measure(field, ({top, bottom}) => {
      const fits = (room: number) => bottom - top + CLEARANCE <= room;
      // If the field doesn't fit, Android shows the line with the caret.
      if (!fits(shown.current.height)) return;
      // If the user has scrolled away from the field, nothing moves. It may also be out of sight because there was no
      // room for it, as for a moment while the phone is being turned.
      if (before && fits(before.height) && (bottom <= before.top || top >= before.top + before.height))
        return;
      show({top, bottom: bottom + CLEARANCE});
      const showTo = (end: number) => {
        // The field's own padding may leave the view.
        if (end - top <= shown.current.height + PADDING) show({top, bottom: end});
      };
      showTo(Math.min(bottom + AHEAD, shown.current.total));
      if (submit?.view) measure(submit.view, ({bottom: end}) => showTo(end + CLEARANCE));
      else if (submit && hasFoot.current) showTo(shown.current.total);
      else
        void order.after(field).then(next => {
          // A note or a chosen date may stand before the next field, and large text makes it higher.
          if (next) measure(next.view, ({bottom: end}) => showTo(Math.max(end, bottom + AHEAD)));
          else showTo(Math.min(bottom + AHEAD_OF_LAST, top + shown.current.height, shown.current.total));
        });
    });
  };
  const keep = (field: View | null, submit?: ButtonHandle | null) => {
    kept.current = {field, submit};
    // From one field to the next, Android scrolls only until the field touches the open keyboard.
    if (Keyboard.isVisible()) showKept();
  };

  return (
    <>
      <ScrollView
        {...scroll}
        ref={frame}
        // Otherwise the first tap on a button would only close the keyboard.
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        persistentScrollbar
        // Android reports every frame. With fewer reports it would leave out the last one of a scroll begun by the app.
        scrollEventThrottle={16}
        onScroll={onScroll}
        // Android may drop the last event of a scroll.
        onScrollEndDrag={onScroll}
        onMomentumScrollEnd={onScroll}
        onContentSizeChange={(_width, total) => {
          follow({total});
          const isFootNew = !!foot && !hasFoot.current;
          hasFoot.current = !!foot;
          // The footer has left its former place, but `onLayout` may report the room that this gives only later.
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
            <GuideFields value={{...order, keep}}>{children}</GuideFields>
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
  // Dark, as white on white can't be seen. The line replaces the shadow on phones that draw none.
  edge: {
    height: 16,
    marginTop: -16,
    borderBottomWidth: 1,
    borderColor: '#0000002E',
    boxShadow: 'inset 0 -12px 10px -10px #00000059',
    pointerEvents: 'none',
  },
});
