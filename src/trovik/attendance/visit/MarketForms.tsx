import {StyleSheet, Text, View} from 'react-native';
import {FormLinkIcons} from '../../common/formLinks/FormLinkIcons';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {useAppState} from '../../core/state/store';
import {CommonConst} from '../../texts/CommonConst';

/** The web forms that the bank offers during a visit. */
export function MarketForms() {
  const forms = useAppState('checkinFormData');
  if (forms.length === 0) return null;
  return (
    <View>
      <Text accessibilityRole="header" style={styles.title}>
        {CommonConst.MARKET_FORMS}
      </Text>
      <FormLinkIcons formIconList={forms} bordered />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    marginBottom: 8,
    fontFamily: FONT_FAMILY.HeroNewSemiBold,
    fontSize: 16,
    color: COLORS.color_292C31,
  },
});
