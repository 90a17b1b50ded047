import {type ReactNode, useRef, useState} from 'react';
import {FlatList, Image, StyleSheet} from 'react-native';
import {asText} from '../asSent';
import {Choice} from './Choice';
import {Empty} from './Empty';
import {Field} from './Field';
import {PanelButtons} from './Panel';
import {useSkin} from './skin';
import {Touch} from './Touch';
import {Span, Txt} from './Txt';
import {GUTTER} from './tokens';

export interface Option<Value = string> {
  value: Value;
  label: string;
  /** The address of a picture before the label. */
  image?: string;
}

export interface OptionListProps<Value> {
  options: readonly Option<Value>[];
  /** What is ticked at first. Later the list itself keeps the ticks, so that a tap rerenders nothing around it. */
  selected?: readonly Value[];
  /** Radio buttons for one choice, tick boxes for several, or plain rows. */
  marks?: 'radio' | 'checkbox' | 'none';
  /** Renders a search field; the letters found are bold. "locked": the field takes no text. */
  searchable?: boolean | 'locked';
  searchLabel?: string;
  /** The least height of a row, for a design that sets one. */
  rowHeight?: (option: Option<Value>) => number;
  emptyText?: string;
  /** Called at every tap, with all that is ticked after it. */
  onSelect?: (option: Option<Value>, ticked: Value[]) => void;
  /** Rendered under the list. `tick` replaces the ticks, for example for a button "Clear". */
  buttons?: (ticked: readonly Value[], tick: (values: readonly Value[]) => void) => ReactNode;
}

/** Options to choose from. Only the rows in view are mounted, so there may be thousands. */
export function OptionList<Value>(props: OptionListProps<Value>) {
  const {options, selected, marks = 'radio', searchable, searchLabel} = props;
  const {rowHeight, emptyText, onSelect, buttons} = props;
  const [ticked, tick] = useState(selected ?? []);
  const [search, setSearch] = useState('');
  const [isScrolled, setScrolled] = useState(false);
  const list = useRef<FlatList<Option<Value>>>(null);
  const wanted = search.trim().toLowerCase();
  const found = wanted ? options.filter(({label}) => asText(label).toLowerCase().includes(wanted)) : options;

  const type = (text: string) => {
    setSearch(text);
    if (isScrolled) list.current?.scrollToOffset({offset: 0, animated: false});
  };

  const select = (option: Option<Value>) => {
    const others = marks === 'checkbox' ? ticked.filter(value => value !== option.value) : [];
    const isUnticked = marks === 'checkbox' && others.length < ticked.length;
    const next = isUnticked ? others : [...others, option.value];
    tick(next);
    onSelect?.(option, next);
  };

  return (
    <>
      {searchable && (
        <Field
          label={searchLabel ?? 'Search'}
          value={search}
          disabled={searchable === 'locked'}
          onChangeText={type}
          autoCorrect={false}
          returnKeyType="done"
          look={{shape: 'outlined'}}
          style={styles.search}
        />
      )}
      <FlatList
        ref={list}
        data={found}
        // Two options may have the same label and the same value.
        keyExtractor={(_, position) => String(position)}
        initialNumToRender={12}
        // Each typed letter rerenders all mounted rows. So only few are mounted beyond the view until the user scrolls.
        windowSize={searchable && !isScrolled ? 2 : 5}
        onScroll={({nativeEvent}) => setScrolled(nativeEvent.contentOffset.y > 0)}
        strictMode
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        style={styles.list}
        ListEmptyComponent={emptyText ? <Empty text={emptyText} /> : null}
        renderItem={({item}) => (
          <OptionRow
            option={item}
            marks={marks}
            wanted={wanted}
            minHeight={rowHeight?.(item)}
            isTicked={ticked.includes(item.value)}
            onPress={() => select(item)}
          />
        )}
      />
      {buttons && <PanelButtons>{buttons(ticked, tick)}</PanelButtons>}
    </>
  );
}

interface RowProps {
  option: Option<unknown>;
  marks: 'radio' | 'checkbox' | 'none';
  wanted: string;
  minHeight?: number;
  isTicked: boolean;
  onPress: () => void;
}

function OptionRow({option: {label, image}, marks, wanted, minHeight, isTicked, onPress}: RowProps) {
  const {colors} = useSkin();
  const text = asText(label);
  const start = wanted ? text.toLowerCase().indexOf(wanted) : 0;
  const end = start + wanted.length;
  const content = (
    <>
      {!!image && <Image source={{uri: image}} resizeMode="contain" style={styles.image} />}
      <Txt fill>
        {text.slice(0, start)}
        {end > start && <Span weight="bold">{text.slice(start, end)}</Span>}
        {text.slice(end)}
      </Txt>
    </>
  );
  const row = [
    styles.row,
    {borderColor: colors.line},
    !!minHeight && {minHeight},
    isTicked && {backgroundColor: colors.tint},
  ];
  return marks === 'none' ? (
    <Touch
      accessibilityLabel={label}
      accessibilityRole="radio"
      aria-checked={isTicked}
      onPress={onPress}
      style={[row, styles.plain]}
    >
      {content}
    </Touch>
  ) : (
    <Choice kind={marks} label={label} checked={isTicked} onPress={onPress} style={row}>
      {content}
    </Choice>
  );
}

const styles = StyleSheet.create({
  search: {paddingHorizontal: GUTTER, paddingVertical: 8},
  list: {flexGrow: 1, flexShrink: 1, marginBottom: 8},
  row: {paddingHorizontal: GUTTER, borderBottomWidth: 1},
  plain: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8},
  image: {width: 45, height: 40},
});
