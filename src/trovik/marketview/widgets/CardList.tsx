import {FlatList, type FlatListProps, StyleSheet} from 'react-native';
import {GREATEST_WIDTH} from '@/shared/ui/tokens';
import {NothingToShow} from '@/trovik/core/widgets/NothingToShow';

/** One page of cards, with its pager as the footer. */
export const CardList = <Entry,>(list: FlatListProps<Entry>) => (
  <FlatList
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.cards}
    ListEmptyComponent={NothingToShow}
    {...list}
  />
);

const styles = StyleSheet.create({
  cards: {flexGrow: 1, alignSelf: 'center', width: '100%', maxWidth: GREATEST_WIDTH, gap: 12, padding: 12},
});
