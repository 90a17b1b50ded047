import {type ReactNode, type RefObject, useRef, useState} from 'react';
import {
  Keyboard,
  type LayoutChangeEvent,
  RefreshControl,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {OnSubmit} from './Button';
import {Scroll, Submissions} from './Scroll';
import {useSkin} from './skin';
import {GREATEST_WIDTH, GUTTER, RADIUS, SHADOW} from './tokens';
import {useKeyboard} from './useKeyboard';

interface Props {
  /**
   * What is behind the content: the page's colour, white, or one white card that fills the page. With `cards` the
   * content brings its own cards; they and the buttons have the same margins as that one card and its buttons.
   */
  ground?: 'page' | 'white' | 'card' | 'cards';
  /** The page doesn't scroll: for a screen whose list does. */
  fixed?: boolean;
  /**
   * The buttons. They stay in view, also above a keyboard that leaves the fields enough room. Otherwise they move to
   * the end of the content and are mounted anew, so they must not keep state of their own.
   */
  footer?: ReactNode;
  /** Pulling the content down loads it again. */
  refresh?: {refreshing: boolean; onRefresh: () => void};
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The page under a header. It puts gaps between its children, and scrolls to the first error among them. */
export function Screen({ground = 'page', fixed, footer, refresh, contentStyle, children}: Props) {
  const {colors} = useSkin();
  const [submissions, setSubmissions] = useState(0);
  const isCard = ground === 'card';
  const hasCards = ground === 'cards';
  const page = useRef<View>(null);
  const place = useFooterPlace(page, isCard ? 2 * AROUND_CARD : 0);
  const column = [styles.column, isCard && styles.inCard, hasCards && styles.aroundCards];
  const foot = !!footer && (
    <View onLayout={place.onLayout} style={[column, styles.footer, hasCards && styles.underCards]}>
      <OnSubmit value={() => setSubmissions(count => count + 1)}>{footer}</OnSubmit>
    </View>
  );
  const isPinned = fixed || !place.isCramped;
  const parts = (
    <Submissions value={submissions}>
      {fixed ? (
        <View style={[styles.fill, column, contentStyle]}>{children}</View>
      ) : (
        <Scroll
          style={styles.fill}
          refreshControl={refresh && <RefreshControl {...refresh} />}
          contentStyle={[column, contentStyle]}
          foot={!isPinned && foot}
        >
          {children}
        </Scroll>
      )}
      {isPinned && foot}
    </Submissions>
  );
  return (
    <View
      ref={page}
      collapsable={false}
      style={[
        styles.fill,
        isCard && styles.margin,
        {backgroundColor: ground === 'white' ? colors.surface : colors.page},
      ]}
    >
      {isCard ? <View style={[styles.card, {backgroundColor: colors.surface}]}>{parts}</View> : parts}
    </View>
  );
}

const AROUND_CARD = 8;
const IN_CARD = 12;

/** The height of three fields. */
const LEAST_ROOM = 210;

/**
 * Tells whether the keyboard leaves too little room above the footer, which then scrolls with the content. It is
 * decided when the keyboard opens, and anew only when the phone is turned, so that nothing moves while the user types.
 */
function useFooterPlace(page: RefObject<View | null>, margins: number) {
  const footerHeight = useRef(0);
  /** The keyboard's width when that was decided. A turn changes it, other keys change only the height. */
  const decidedFor = useRef(0);
  const [isCramped, setCramped] = useState(false);

  const decide = () => {
    const keyboard = Keyboard.isVisible() && Keyboard.metrics();
    if (!keyboard || keyboard.width === decidedFor.current || !footerHeight.current) return;
    // While the phone is being turned, Android may report the keyboard without a height first.
    if (keyboard.height <= 0) return;
    decidedFor.current = keyboard.width;
    page.current?.measure((_x, _y, _width, height, _left, top) => {
      // Up to Android 14 the page has shrunk already, and stands lower on the screen than `top` says.
      const room = Math.min(keyboard.screenY - top, height) - margins - footerHeight.current;
      setCramped(room < LEAST_ROOM);
    });
  };
  useKeyboard(decide, () => {
    decidedFor.current = 0;
    setCramped(false);
  });

  const onLayout = ({nativeEvent}: LayoutChangeEvent) => {
    footerHeight.current = nativeEvent.layout.height;
    decide();
  };
  return {isCramped, onLayout};
}

const centred = {width: '100%', maxWidth: GREATEST_WIDTH, alignSelf: 'center'} as const;

const styles = StyleSheet.create({
  fill: {flex: 1},
  margin: {padding: AROUND_CARD},
  card: {...centred, flex: 1, borderRadius: RADIUS.card, boxShadow: SHADOW, overflow: 'hidden'},
  column: {...centred, gap: 16, padding: GUTTER},
  inCard: {gap: 12, padding: IN_CARD},
  aroundCards: {maxWidth: GREATEST_WIDTH + 2 * AROUND_CARD, gap: 12, padding: AROUND_CARD},
  footer: {gap: 8, paddingTop: 8, paddingBottom: 12},
  underCards: {paddingHorizontal: AROUND_CARD + IN_CARD, paddingBottom: AROUND_CARD + IN_CARD},
});
