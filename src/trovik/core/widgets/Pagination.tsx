/*
 * Draws up to four page numbers between two arrows, and hands each choice to the owner, which must
 * pass the new page back in. The number that the row starts with is kept in state, because it
 * depends on the previous row as well as on the page. Presses on numbers and arrows go through one
 * function, which drops them while the loader is on.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '../look/colors';
import {useAppState} from '../state/store';

const SHOWN = 4;

/** The first page number to show. The numbers stay the same as long as the current page is one of them. */
function firstShown(page: number, total: number, before: number): number {
  if (total <= SHOWN) return 1;
  // The last condition fails when the list has become shorter: with 7 to 10 shown and 8 pages
  // left, page 8 gives 5 to 8.
  const stays = before <= page && page < before + SHOWN && before + SHOWN - 1 <= total;
  if (stays) return before;
  // The page becomes the first number if four fit from there, else the last: of 10 pages, page 5
  // gives 5 to 8, but page 9 gives 6 to 9.
  return page + SHOWN - 1 <= total ? page : Math.max(1, page - SHOWN + 1);
}

interface Props {
  /** The page that is shown, counted from 1. */
  page: number;
  totalPageCount: number;
  /** Called with the chosen page, counted from 1. */
  onPaginate: (page: number) => void;
}

export function Pagination({page, totalPageCount, onPaginate}: Props) {
  const busy = useAppState('toggleLoader');

  const [first, setFirst] = useState(1);
  const next = firstShown(Math.min(page, totalPageCount), totalPageCount, first);
  // Setting state during rendering makes React render again at once. That ends after one round,
  // because a row that holds the page and fits is returned unchanged. The hooks must stay above
  // the return below.
  if (next !== first) setFirst(next);
  if (totalPageCount <= 1) return null;

  const open = (chosen: number) => {
    if (!busy) onPaginate(chosen);
  };
  const pages = Array.from({length: Math.min(SHOWN, totalPageCount)}, (_, index) => next + index);

  return (
    <Row gap={0} justify="center">
      <Arrow
        text="<"
        name="Previous page"
        disabled={page === 1}
        onPress={() => open(Math.min(page - 1, totalPageCount))}
      />
      <Row role="tablist" gap={0}>
        {pages.map(number => (
          <IconButton
            key={number}
            role="tab"
            label={`Page ${number}`}
            aria-selected={number === page}
            onPress={() => open(number)}
          >
            <View style={[styles.box, number === page && styles.current]}>
              <Txt size={16} color={number === page ? COLORS.white : COLORS.black}>
                {number}
              </Txt>
            </View>
          </IconButton>
        ))}
      </Row>
      <Arrow text=">" name="Next page" disabled={page >= totalPageCount} onPress={() => open(page + 1)} />
    </Row>
  );
}

function Arrow({text, name, ...touch}: {text: string; name: string; disabled: boolean; onPress: () => void}) {
  const color = touch.disabled ? '#00000066' : COLORS.activeTabColor;
  return (
    <IconButton label={name} {...touch}>
      <View style={[styles.box, styles.round, {borderColor: color}]}>
        <Txt size={16} color={color}>
          {text}
        </Txt>
      </View>
    </IconButton>
  );
}

const BOX = 36;

const styles = StyleSheet.create({
  box: {
    minWidth: BOX,
    minHeight: BOX,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: RADIUS.control,
    borderColor: COLORS.color_C4C4C4,
  },
  current: {backgroundColor: COLORS.activeTabColor, borderColor: COLORS.activeTabColor},
  round: {borderRadius: BOX / 2},
});
