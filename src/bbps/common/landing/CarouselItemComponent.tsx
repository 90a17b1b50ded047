import {Image, StyleSheet, View} from 'react-native';
import {Column, Row} from '@/shared/ui/layout';
import {scaleSize} from '@/shared/ui/scaling';
import {IconButton} from '@/shared/ui/Touch';
import {RADIUS, SHADOW} from '@/shared/ui/tokens';
import {Colors} from '../shell/tokens';
import {TFText} from '../text/TFText';
import type {TextPresets} from '../text/tfTextStyle';
import type {BillCategory} from './categories';

/** What each edition gives its tiles. */
export interface Tiles {
  tfTextStyle: TextPresets;
  openCategory: (category: BillCategory) => void;
}

interface Props extends Tiles {
  itemList: BillCategory[];
  numColumns: number;
}

/** One page of tiles. Its columns share the width, however many the bank asks for. */
export const CarouselItemComponent = ({itemList, numColumns, tfTextStyle, openCategory}: Props) => (
  <Row wrap gap={0} align="flex-start">
    {itemList.map(category => (
      <Column
        key={`${category.title} ${category.androidDeepLink}`}
        align="center"
        style={[styles.tile, {width: `${Math.floor(10_000 / numColumns) / 100}%`}]}
      >
        <IconButton label={category.title ?? ''} onPress={() => openCategory(category)}>
          <View style={styles.logo}>
            {!!category.iconUrl && (
              <Image aria-hidden source={{uri: category.iconUrl}} resizeMode="contain" style={styles.icon} />
            )}
          </View>
        </IconButton>
        <TFText
          tfTextStyle={tfTextStyle}
          cssStyle="quickActionCardTitleN"
          text={category.title}
          numberOfLines={2}
          // If the text were larger, a word such as "Broadband" would break in the middle.
          maxFontSizeMultiplier={1.1}
          testId="carouselCard"
        />
      </Column>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  tile: {paddingVertical: 12, overflow: 'hidden'},
  logo: {
    width: scaleSize(50),
    height: scaleSize(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.control,
    backgroundColor: Colors.WHITE,
    boxShadow: SHADOW,
  },
  icon: {width: scaleSize(24), height: scaleSize(24)},
});
