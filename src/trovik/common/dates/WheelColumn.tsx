// One column of a date wheel. It always stops at a row, even where the platform's scrolling doesn't do that.

import {type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {TARGET} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';

export interface WheelRow {
  value: number;
  label: string;
}

export interface WheelHandle {
  /** The value that the wheel has stopped at. Missing while it moves. */
  value: () => number | undefined;
}

interface Props {
  /** Screen readers read it with each row. */
  name: string;
  rows: WheelRow[];
  value: number;
  onTurn: (value: number) => void;
  /** Called whenever the wheel has stopped, after `onTurn`. */
  onRest: () => void;
  ref: Ref<WheelHandle>;
}

const ROW = TARGET;
/** How many rows are visible on each side of the chosen one. */
const ROWS_AROUND = 2;
/** After this many milliseconds without movement, the wheel counts as stopped. */
const REST_TIME = 120;

export function WheelColumn({name, rows, value, onTurn, onRest, ref}: Props) {
  const list = useRef<ScrollView>(null);
  const offset = useRef(0);
  const isHeld = useRef(false);
  const isShown = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const chosen = rows.findIndex(row => row.value === value);
  /** The offset at which the chosen row is in the middle. */
  const target = chosen * ROW;

  useLayoutEffect(() => {
    offset.current = target;
    list.current?.scrollTo({y: target, animated: isShown.current});
    isShown.current = true;
  }, [target]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const nearest = () => Math.min(Math.max(Math.round(offset.current / ROW), 0), rows.length - 1);
  useImperativeHandle(ref, () => ({value: () => (rest.current ? undefined : rows[nearest()].value)}));

  const settle = () => {
    rest.current = undefined;
    if (!isHeld.current) {
      if (nearest() !== chosen) onTurn(rows[nearest()].value);
      else if (offset.current !== target) list.current?.scrollTo({y: target, animated: true});
    }
    onRest();
  };
  const settleSoon = () => {
    clearTimeout(rest.current);
    rest.current = setTimeout(settle, REST_TIME);
  };

  return (
    <View style={styles.column}>
      <View pointerEvents="none" style={styles.mark} />
      <ScrollView
        ref={list}
        accessibilityRole="radiogroup"
        accessibilityLabel={name}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        contentContainerStyle={styles.rows}
        onScroll={({nativeEvent}) => {
          offset.current = nativeEvent.contentOffset.y;
          settleSoon();
        }}
        onScrollBeginDrag={() => {
          isHeld.current = true;
        }}
        onScrollEndDrag={() => {
          isHeld.current = false;
          settleSoon();
        }}
      >
        {rows.map((row, index) => (
          <Touch
            key={row.value}
            accessibilityRole="radio"
            accessibilityLabel={`${name} ${row.label}`}
            aria-checked={index === chosen}
            onPress={() => onTurn(row.value)}
            style={styles.row}
          >
            <Txt
              size={16}
              weight={index === chosen ? 'semiBold' : 'regular'}
              tone={index === chosen ? 'text' : 'muted'}
            >
              {row.label}
            </Txt>
          </Touch>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {flex: 1, height: ROW * (2 * ROWS_AROUND + 1)},
  rows: {paddingVertical: ROW * ROWS_AROUND},
  row: {height: ROW, alignItems: 'center'},
  mark: {
    position: 'absolute',
    top: ROW * ROWS_AROUND,
    left: 0,
    right: 0,
    height: ROW,
    backgroundColor: COLORS.color_ECEDFF,
  },
});
