import {ActivityIndicator, FlatList, StyleSheet} from 'react-native';
import {Screen} from '@/shared/ui/Screen';
import {Heading} from '@/shared/ui/Txt';
import {GUTTER} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {NothingToShow} from '@/trovik/core/widgets/NothingToShow';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {DRAGGABLE} from '../usePagedList';
import {OrderItemList} from './OrderItemList';
import {useMyOrders} from './useMyOrders';

export function MyOrders() {
  const {rows, isLoadingMore, paging, expanded, toggleExpand} = useMyOrders();
  return (
    <Screen fixed contentStyle={styles.page}>
      <Heading style={styles.title}>{CommonConst.MY_ORDERS}</Heading>
      <FlatList
        {...paging}
        data={rows}
        windowSize={5}
        renderItem={({item}) => (
          <OrderItemList
            order={item}
            isExpanded={item === expanded?.order}
            details={item === expanded?.order ? expanded.details : undefined}
            onToggle={toggleExpand}
          />
        )}
        ListEmptyComponent={NothingToShow}
        ListFooterComponent={
          isLoadingMore ? <ActivityIndicator aria-label="Loading" size="large" color={COLORS.blue} /> : null
        }
        contentContainerStyle={[styles.list, DRAGGABLE]}
      />
    </Screen>
  );
}

// The side margins are inside the list, so that it doesn't cut off the cards' shadows.
const styles = StyleSheet.create({
  page: {gap: 4, paddingHorizontal: 0, paddingBottom: 0},
  title: {paddingHorizontal: GUTTER},
  list: {paddingHorizontal: GUTTER, paddingTop: 8},
});
