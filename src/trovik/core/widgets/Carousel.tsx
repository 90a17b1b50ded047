import {type ReactElement, useState} from 'react';
import {FlatList, StyleSheet, useWindowDimensions, View} from 'react-native';

interface Props<Item> {
  items: readonly Item[];
  renderCard: (item: Item) => ReactElement;
  /** The width of a card, as a share of the carousel's width. */
  share: number;
  /** The look of the cards beside the one in the middle. */
  aside: {opacity: number; scale: number};
}

/** Cards side by side, one in the middle. */
export function Carousel<Item>({items, renderCard, share, aside: {opacity, scale}}: Props<Item>) {
  // Until the carousel is measured, the width is that of the window, which is right on a phone.
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const card = Math.round(width * share);
  const [current, setCurrent] = useState(0);
  return (
    <FlatList
      horizontal
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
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
        <View
          style={[
            styles.card,
            {width: card},
            // It shrinks towards the card in the middle, so that its nearer edge stays visible.
            index !== current && {
              opacity,
              transform: [{scale}],
              transformOrigin: index < current ? 'right' : 'left',
            },
          ]}
        >
          {renderCard(item)}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: {paddingHorizontal: 4, paddingTop: 4, paddingBottom: 10},
});
