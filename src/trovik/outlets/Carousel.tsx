import {type ReactElement, useState} from 'react';
import {FlatList, StyleSheet, useWindowDimensions, View} from 'react-native';

interface Props<Item> {
  items: readonly Item[];
  renderCard: (item: Item) => ReactElement;
}

/** Cards side by side, one in the middle; those beside it are dimmed. */
export function Carousel<Item>({items, renderCard}: Props<Item>) {
  const {width} = useWindowDimensions();
  const card = Math.round(width * 0.9);
  const [current, setCurrent] = useState(0);
  return (
    <FlatList
      horizontal
      data={items}
      extraData={current}
      keyExtractor={(_, position) => String(position)}
      getItemLayout={(_, index) => ({length: card, offset: card * index, index})}
      snapToInterval={card}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({nativeEvent}) => setCurrent(Math.round(nativeEvent.contentOffset.x / card))}
      contentContainerStyle={{paddingHorizontal: (width - card) / 2}}
      renderItem={({item, index}) => (
        <View style={[styles.card, {width: card}, index !== current && styles.dimmed]}>
          {renderCard(item)}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: {paddingHorizontal: 4, paddingBottom: 10},
  dimmed: {opacity: 0.5},
});
