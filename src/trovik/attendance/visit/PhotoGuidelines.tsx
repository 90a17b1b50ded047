import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Picture, type PictureName} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import type {ScreenProps} from '../../core/navigation/routeTypes';
import {CommonConst} from '../../texts/CommonConst';
import {MainButton} from '../MainButton';
import {CheckOutMessage} from './CheckOutMessage';

const sections: {title: string; rules: string[]; picture?: PictureName}[] = [
  {
    title: CommonConst.GENERIC_GUIDELINES_HEADER,
    rules: [
      CommonConst.GENERIC_GUIDELINE_1,
      CommonConst.GENERIC_GUIDELINE_2,
      CommonConst.GENERIC_GUIDELINE_4,
    ],
  },
  {
    title: CommonConst.GUIDE_TO_COMPLIANCE_POSTER,
    rules: [
      CommonConst.INSIDE_SHOP_PHOTO_RULES_TEXT1,
      CommonConst.INSIDE_SHOP_PHOTO_RULES_TEXT2,
      CommonConst.INSIDE_SHOP_PHOTO_RULES_TEXT3,
    ],
    picture: 'insideShop',
  },
  {
    title: CommonConst.GUIDE_TO_MARKET_ACTIVITY,
    rules: [
      CommonConst.OUTSIDE_SHOP_PHOTO_RULES_TEXT1,
      CommonConst.OUTSIDE_SHOP_PHOTO_RULES_TEXT2,
      CommonConst.OUTSIDE_SHOP_PHOTO_RULES_TEXT3,
    ],
    picture: 'outsideShop',
  },
];

/** What the photos of a visit must show. */
export const PhotoGuidelines = ({navigation}: ScreenProps) => (
  <ScrollView contentContainerStyle={styles.page}>
    {sections.map(({title, rules, picture}, index) => (
      <View key={title} style={[styles.section, index > 0 && styles.next]}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {rules.map(rule => (
          <View key={rule} style={styles.rule}>
            <View style={styles.dot} />
            <Text style={styles.text}>{rule}</Text>
          </View>
        ))}
        {picture && <Picture name={picture} size={240} style={styles.picture} />}
      </View>
    ))}
    <MainButton title={CommonConst.GOT_IT_BUTTON_TEXT} onPress={() => navigation.goBack()} />
    <CheckOutMessage navigation={navigation} />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: {flexGrow: 1, padding: 16, backgroundColor: COLORS.white},
  section: {gap: 8, paddingVertical: 16},
  next: {borderTopWidth: 1, borderColor: COLORS.color_EAEAEA},
  title: {fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 16, color: COLORS.color_292C31},
  rule: {flexDirection: 'row', gap: 10},
  dot: {width: 6, height: 6, marginTop: 7, borderRadius: 3, backgroundColor: COLORS.color_A0A2A4},
  text: {
    flex: 1,
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 14,
    lineHeight: 20,
    color: COLORS.color_656567,
  },
  picture: {alignSelf: 'center', marginTop: 4},
});
