import {useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {COLORS} from '../look/colors';
import {FONT_FAMILY} from '../look/fonts';
import {useAppState} from '../state/store';

const SHOWN = 4;

/** The first page number to show: the numbers stay where they are as long as the current page is among them. */
function firstShown(page: number, total: number, before: number): number {
  if (total <= SHOWN) return 1;
  const stays = before <= page && page < before + SHOWN && before + SHOWN - 1 <= total;
  if (stays) return before;
  return page + SHOWN - 1 <= total ? page : Math.max(1, page - SHOWN + 1);
}

interface Props {
  /** The page whose rows are on show, counted from 1. */
  page: number;
  totalPageCount: number;
  /** Called with the chosen page, counted from 1. */
  onPaginate: (page: number) => void;
}

export function Pagination({page, totalPageCount, onPaginate}: Props) {
  const busy = useAppState('toggleLoader');

  const [first, setFirst] = useState(1);
  const next = firstShown(Math.min(page, totalPageCount), totalPageCount, first);
  if (next !== first) setFirst(next);
  if (totalPageCount <= 1) return null;

  const open = (chosen: number) => {
    if (!busy) onPaginate(chosen);
  };
  const pages = Array.from({length: Math.min(SHOWN, totalPageCount)}, (_, index) => next + index);

  return (
    <View style={styles.row}>
      <Arrow
        text="<"
        name="Previous page"
        disabled={page === 1}
        onPress={() => open(Math.min(page - 1, totalPageCount))}
      />
      {pages.map(number => (
        <Pressable
          key={number}
          accessibilityRole="button"
          accessibilityLabel={`Page ${number}`}
          accessibilityState={{selected: number === page}}
          onPress={() => open(number)}
          style={styles.target}
        >
          {({pressed}) => (
            <View style={[styles.box, number === page && styles.current, pressed && styles.pressed]}>
              <Text style={[styles.text, number === page && styles.currentText]}>{number}</Text>
            </View>
          )}
        </Pressable>
      ))}
      <Arrow text=">" name="Next page" disabled={page >= totalPageCount} onPress={() => open(page + 1)} />
    </View>
  );
}

const Arrow = (props: {text: string; name: string; disabled: boolean; onPress: () => void}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={props.name}
    disabled={props.disabled}
    onPress={props.onPress}
    style={styles.target}
  >
    {({pressed}) => (
      <View style={[styles.box, styles.arrow, props.disabled && styles.disabled, pressed && styles.pressed]}>
        <Text style={[styles.text, props.disabled ? styles.disabledText : styles.arrowText]}>
          {props.text}
        </Text>
      </View>
    )}
  </Pressable>
);

const DISABLED = '#00000066';

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', gap: 2},
  target: {minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center'},
  box: {
    minWidth: 34,
    minHeight: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: COLORS.color_C4C4C4,
  },
  current: {backgroundColor: COLORS.activeTabColor, borderColor: COLORS.activeTabColor},
  arrow: {borderRadius: 17, borderColor: COLORS.activeTabColor},
  disabled: {borderColor: DISABLED},
  pressed: {backgroundColor: COLORS.color_D3D3D3},
  text: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 16, color: COLORS.black},
  currentText: {color: COLORS.white},
  arrowText: {color: COLORS.activeTabColor},
  disabledText: {color: DISABLED},
});
