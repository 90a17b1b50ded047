import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {useAppState} from '../../core/state/store';
import {CommonConst} from '../../texts/CommonConst';
import {EventConst} from '../../texts/EventConst';
import {MainButton} from '../MainButton';
import {CheckOutMessage} from './CheckOutMessage';
import {MarketForms} from './MarketForms';
import {RemarksBox} from './RemarksBox';
import {openSummary, useVisit, type VisitProps} from './useVisit';

/** A visit on one page, for agents who have no photos to take. */
export function VisitPage({merchantDetails, navigation}: VisitProps) {
  const outlet = merchantDetails.data ?? {};
  const {remarks, checkOut} = useVisit(outlet);
  const isStation = useAppState('userDetails')?.category === CommonConst.TVK;
  const offersSummary = useAppState('checkInDetails')?.data?.isOutletSummeryEnabled && !isStation;
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <Picture name="tick" size={40} />
          <Text style={styles.text}>
            {CommonConst.CHECKIN_SUCCESSFUL_AT}
            {!isStation && ' '}
            <Text style={styles.name}>{outlet.retailerName}</Text>
            {isStation && CommonConst.METRO_STATION}
          </Text>
        </View>
        <RemarksBox remarks={remarks} />
        {offersSummary && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={CommonConst.BUSINESS_OUTLET_SUMMERY}
            onPress={() => openSummary(merchantDetails)}
            style={({pressed}) => [styles.summary, pressed && styles.pressed]}
          >
            <Picture name="outletSummary" size={32} />
            <Text style={[styles.text, styles.name]}>{CommonConst.BUSINESS_OUTLET_SUMMERY}</Text>
            <Picture name="arrowRight" color={COLORS.color_075EE8} />
          </Pressable>
        )}
        <MarketForms />
        <MainButton title={CommonConst.CHECKOUT_BUTTON_TEXT} onPress={checkOut} />
      </ScrollView>
      <CheckOutMessage navigation={navigation} event={EventConst.Trovik_CHECK_OUT_SUCCESSFUL} />
    </>
  );
}

const card = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  padding: 14,
  borderRadius: 12,
  backgroundColor: COLORS.white,
} as const;

const styles = StyleSheet.create({
  page: {gap: 16, padding: 12},
  card,
  text: {
    flex: 1,
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 14,
    lineHeight: 20,
    color: COLORS.color_292C31,
  },
  name: {fontFamily: FONT_FAMILY.HeroNewBold},
  summary: {...card, minHeight: 56},
  pressed: {opacity: 0.6},
});
