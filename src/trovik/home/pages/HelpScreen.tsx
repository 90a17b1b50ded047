import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import {openLink} from '../../../device/links';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {CommonConst as text} from '../../texts/CommonConst';

const desks = [
  {
    title: text.FOR_RETAILER,
    number: text.RET_TVK_TOLL_FREE_NUM,
    email: text.RET_TVK_SUPPORT_EMAIL,
    takesSms: true,
  },
  {title: text.FOR_MERCHANT, number: text.MER_TVK_TOLL_FREE_NUM, email: text.MER_TVK_SUPPORT_EMAIL},
];

/** How retailers and merchants reach their care desk. */
export const HelpScreen = () => (
  <ScrollView contentContainerStyle={styles.screen}>
    {desks.map(({title, number, email, takesSms}) => (
      <View key={title} style={styles.card}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <View style={styles.rule} />
        <View style={styles.row}>
          <Text style={styles.label}>{text.CALL}</Text>
          <Pressable
            accessibilityRole="button"
            onPress={() => openLink(`tel:${number}`)}
            style={[styles.value, styles.call]}
          >
            <Text style={styles.bold}>{number}</Text>
            <Text style={styles.button}>{text.CALL}</Text>
          </Pressable>
        </View>
        {takesSms && <Line label={text.SMS} value={`"${text.HELP}" to ${number}`} />}
        <Line label={text.EMAIL} value={email} />
      </View>
    ))}
  </ScrollView>
);

const Line = ({label, value}: {label: string; value: string}) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, styles.bold]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: {gap: 16, width: '100%', maxWidth: 600, padding: 12, alignSelf: 'center'},
  card: {
    padding: 16,
    borderRadius: 10,
    backgroundColor: COLORS.white,
    boxShadow: '0 1px 6px #00000026',
  },
  title: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 18, textAlign: 'center', color: COLORS.black},
  rule: {width: '90%', height: 1, marginVertical: 8, alignSelf: 'center', backgroundColor: COLORS.black},
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 48},
  label: {flex: 1.5, fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 14, color: COLORS.color_3E4146},
  value: {flex: 3},
  call: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48},
  bold: {fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 13, color: COLORS.black},
  button: {
    paddingHorizontal: 16,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: COLORS.color_075EE8,
    fontFamily: FONT_FAMILY.HeroNewSemiBold,
    fontSize: 14,
    color: COLORS.color_075EE8,
  },
});
