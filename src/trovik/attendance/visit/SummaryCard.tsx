import {useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {linearGradiant} from '../../core/look/icons';
import {CommonConst} from '../../texts/CommonConst';

/** Leads to the outlet's business figures. */
export function SummaryCard({onPress}: {onPress: () => void}) {
  const [size, setSize] = useState({width: 0, height: 0});
  return (
    <View onLayout={({nativeEvent}) => setSize(nativeEvent.layout)} style={styles.card}>
      {size.width > 0 && linearGradiant(size)}
      <View style={styles.texts}>
        <Text style={styles.title}>{CommonConst.OUTLET_BUSINESS_SUMMARY}</Text>
        <Text style={styles.text}>{CommonConst.OUTLET_BUSINESS_SUMMARY_SUB_TEXT}</Text>
        <Pressable accessibilityRole="button" onPress={onPress} style={styles.link}>
          <Text style={styles.linkText}>{CommonConst.VIEW_SUMMARY}</Text>
          <Picture name="arrowRight" size={18} color={COLORS.color_075EE8} />
        </Pressable>
      </View>
      <Picture name="outletSummary" size={56} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14},
  texts: {flex: 1, gap: 4},
  title: {fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 14, color: COLORS.color_292C31},
  text: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 12, lineHeight: 17, color: COLORS.color_656567},
  link: {flexDirection: 'row', alignItems: 'center', minHeight: 44},
  linkText: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 14, color: COLORS.color_075EE8},
});
