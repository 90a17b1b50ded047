import {StyleSheet, View} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS, TARGET} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';

interface Props {
  totalPages: number;
  /** Counted from 1. */
  currentPage: number;
  onPageChange: (page: number) => void;
}

/** Offers the first page, the last, and the current one with its neighbours. */
export function CustomPageNavigator({totalPages, currentPage, onPageChange}: Props) {
  const near = totalPages <= 3 ? [2] : [currentPage - 1, currentPage, currentPage + 1];
  const between = near.filter(page => page > 1 && page < totalPages);
  const number = (page: number) => (
    <PageButton
      key={page}
      label={`Page ${page}`}
      text={page}
      isCurrent={page === currentPage}
      onPress={() => onPageChange(page)}
    />
  );
  return (
    <Row gap={0} justify="center">
      <PageButton
        label="Previous page"
        text={CommonConst.LESS_THAN}
        disabled={currentPage <= 1}
        onPress={() => onPageChange(currentPage - 1)}
      />
      <Row accessibilityRole="tablist" gap={0} style={styles.numbers}>
        {number(1)}
        {totalPages > 3 && currentPage > 3 && <Txt>...</Txt>}
        {between.map(number)}
        {currentPage < totalPages - 2 && <Txt>...</Txt>}
        {totalPages > 1 && number(totalPages)}
      </Row>
      <PageButton
        label="Next page"
        text={CommonConst.GREATER_THAN}
        disabled={currentPage >= totalPages}
        onPress={() => onPageChange(currentPage + 1)}
      />
    </Row>
  );
}

interface PageButtonProps {
  label: string;
  text: string | number;
  /** Missing for an arrow. */
  isCurrent?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

const PageButton = ({text, isCurrent, ...touch}: PageButtonProps) => (
  <IconButton
    {...touch}
    accessibilityRole={isCurrent === undefined ? 'button' : 'tab'}
    aria-selected={isCurrent}
    style={styles.step}
  >
    <View style={[styles.box, isCurrent && styles.current, touch.disabled && styles.disabled]}>
      <Txt color={isCurrent ? COLORS.white : touch.disabled ? COLORS.color_A0A0A0 : COLORS.black}>{text}</Txt>
    </View>
  </IconButton>
);

const BOX = 32;

const styles = StyleSheet.create({
  // The numbers may shrink: seven of them and two ellipses have to fit on a small phone.
  numbers: {flexShrink: 1},
  step: {width: TARGET, minWidth: BOX, flexShrink: 1},
  box: {
    minWidth: BOX,
    minHeight: BOX,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.control,
  },
  current: {backgroundColor: COLORS.color_007AFF},
  disabled: {backgroundColor: COLORS.color_E0E0E0},
});
