import {StyleSheet, View} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';

const SHOWN = 4;

interface Props {
  totalPages: number;
  currentPage: number;
  onPageChange: (page: number) => void;
}

/** The numbers begin two before the current page, even if there are fewer than four up to the last page. */
export function CustomPagination({totalPages, currentPage, onPageChange}: Props) {
  const first = Math.max(currentPage - 2, 1);
  const pages = Array.from({length: Math.min(SHOWN, totalPages - first + 1)}, (_, index) => first + index);
  return (
    <Row gap={0} justify="center">
      <Arrow
        text="<"
        label="Previous page"
        disabled={currentPage === 1}
        onPress={() => onPageChange(currentPage - 1)}
      />
      {pages.map(page => (
        <IconButton
          key={page}
          label={`Page ${page}`}
          accessibilityState={{selected: page === currentPage}}
          onPress={() => onPageChange(page)}
        >
          <View style={[styles.box, page === currentPage && styles.current]}>
            <Txt size={16} color={page === currentPage ? COLORS.white : COLORS.black}>
              {page}
            </Txt>
          </View>
        </IconButton>
      ))}
      <Arrow
        text=">"
        label="Next page"
        disabled={currentPage === totalPages}
        onPress={() => onPageChange(currentPage + 1)}
      />
    </Row>
  );
}

const Arrow = ({text, ...button}: {text: string; label: string; disabled: boolean; onPress: () => void}) => (
  <IconButton {...button}>
    <View style={[styles.box, styles.arrow, !button.disabled && styles.enabled]}>
      <Txt size={16} color={button.disabled ? FAINT : COLORS.blue}>
        {text}
      </Txt>
    </View>
  </IconButton>
);

const FAINT = '#00000066';

const styles = StyleSheet.create({
  box: {
    minWidth: 34,
    minHeight: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: FAINT,
    backgroundColor: COLORS.white,
  },
  current: {borderColor: COLORS.blue, backgroundColor: COLORS.blue},
  arrow: {borderRadius: 17},
  enabled: {borderColor: COLORS.blue},
});
