import {type ReactNode, type RefObject, useEffect, useLayoutEffect, useRef, useState} from 'react';
import {Keyboard, RefreshControl, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {OnSubmit} from './Button';
import {Scroll, Submissions} from './Scroll';
import {useSkin} from './skin';
import {GREATEST_WIDTH, GUTTER, RADIUS, SHADOW} from './tokens';

interface Props {
  /**
   * What the content stands on: the page's colour, plain white, or one white card that fills the page. With
   * `cards` it brings its own, and they and the buttons stand where that one card and its buttons would.
   */
  ground?: 'page' | 'white' | 'card' | 'cards';
  /** Doesn't scroll: for a screen whose list does. */
  fixed?: boolean;
  /** The buttons. They stay in view, also above a keyboard that leaves the fields enough room. */
  footer?: ReactNode;
  /** Pulling the content down asks for it anew. */
  refresh?: {refreshing: boolean; onRefresh: () => void};
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The page under a header. Its children follow each other with a gap; the first error among them is scrolled to. */
export function Screen({ground = 'page', fixed, footer, refresh, contentStyle, children}: Props) {
  const {colors} = useSkin();
  const [submissions, setSubmissions] = useState(0);
  const isCard = ground === 'card';
  const hasCards = ground === 'cards';
  const page = useRef<View>(null);
  const foot = useRef<View>(null);
  const isPinned = !useCrampedPage(page, foot, !!footer && !fixed, isCard ? 2 * AROUND_CARD : 0);
  const column = [styles.column, isCard && styles.inCard, hasCards && styles.aroundCards];
  const buttons = !!footer && (
    <View ref={foot} collapsable={false} style={[column, styles.footer, hasCards && styles.underCards]}>
      <OnSubmit value={() => setSubmissions(count => count + 1)}>{footer}</OnSubmit>
    </View>
  );
  const parts = (
    <Submissions value={submissions}>
      {fixed ? (
        <View style={[styles.fill, column, contentStyle]}>{children}</View>
      ) : (
        <Scroll
          style={styles.fill}
          refreshControl={refresh && <RefreshControl {...refresh} />}
          contentStyle={[column, contentStyle]}
          foot={!isPinned && buttons}
        >
          {children}
        </Scroll>
      )}
      {isPinned && buttons}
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

/** Three fields. */
const LEAST_ROOM = 210;

/**
 * Whether the keyboard leaves so little room above the footer that this had better scroll along. It is decided when the
 * keyboard opens and holds until it closes, so that nothing moves while one types.
 */
function useCrampedPage(
  page: RefObject<View | null>,
  footer: RefObject<View | null>,
  hasFooter: boolean,
  margins: number,
) {
  const [isTyping, setTyping] = useState(() => Keyboard.isVisible());
  const [isCramped, setCramped] = useState(false);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setTyping(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setTyping(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  // By now the page is as high as the keyboard leaves it, whoever has resized it: the system or the safe area.
  useLayoutEffect(() => {
    if (!isTyping || !hasFooter) return;
    page.current?.measure((_x, _y, _width, height) =>
      footer.current?.measure((_left, _top, _across, taken) =>
        setCramped(height - margins - taken < LEAST_ROOM),
      ),
    );
    return () => setCramped(false);
  }, [page, footer, isTyping, hasFooter, margins]);

  return isCramped;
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
