import {useRef, useState} from 'react';
import {type NativeScrollEvent, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {GREATEST_WIDTH, GUTTER} from '@/shared/ui/tokens';
import {Colors} from '../shell/tokens';
import {CarouselItemComponent, type Tiles} from './CarouselItemComponent';
import {CustomBoxShadow, cardShadow} from './CustomBoxShadow';
import {type CategoryResponse, pagesOf} from './categories';

/** An offset this little beyond the last page is no pull: offset and width are rounded separately. */
const ROUNDING = 2;

/** The categories of billers, in pages that are swiped sideways. */
export function CarouselComponent({
  categoryResponseList,
  ...tiles
}: Tiles & {categoryResponseList: CategoryResponse}) {
  const {pages, numColumns} = pagesOf(categoryResponseList);
  const scroller = useRef<ScrollView>(null);
  const [currentPage, setCurrentPage] = useState(0);
  const window = useWindowDimensions();
  // The first frame uses an estimate, so that the tiles hardly move when the box is measured.
  const [pageWidth, setPageWidth] = useState(Math.min(window.width, GREATEST_WIDTH) - 2 * GUTTER);
  if (pages.length === 0) return null;

  function follow({contentOffset: {x}, contentSize, layoutMeasurement: {width}}: NativeScrollEvent) {
    setCurrentPage(Math.min(Math.max(Math.round(x / width), 0), pages.length - 1));
    if (x > contentSize.width - width + ROUNDING) scroller.current?.scrollTo({x: 0, animated: true});
  }

  return (
    <CustomBoxShadow {...cardShadow} customStyles={styles.card}>
      <ScrollView
        ref={scroller}
        testID="carousel"
        horizontal
        pagingEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={200}
        onLayout={({nativeEvent}) => setPageWidth(nativeEvent.layout.width || pageWidth)}
        onScroll={({nativeEvent}) => follow(nativeEvent)}
        // Because of the throttle, `onScroll` may miss the last step of a swipe.
        onMomentumScrollEnd={({nativeEvent}) => follow(nativeEvent)}
      >
        {pages.map((itemList, page) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its number
          <View key={page} style={{width: pageWidth}}>
            <CarouselItemComponent {...tiles} itemList={itemList} numColumns={numColumns} />
          </View>
        ))}
      </ScrollView>
      {pages.length > 1 && <Bullets count={pages.length} current={currentPage} />}
    </CustomBoxShadow>
  );
}

const Bullets = ({count, current}: {count: number; current: number}) => (
  <Row
    accessible
    accessibilityRole="image"
    aria-label={`Page ${current + 1} of ${count}`}
    gap={4}
    justify="center"
  >
    {Array.from({length: count}, (_, page) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its number
      <Txt key={page} size={26} color={Colors.COLOR_FF0000} style={page !== current && styles.dimmed}>
        •
      </Txt>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  card: {paddingVertical: 4},
  dimmed: {opacity: 0.3},
});
