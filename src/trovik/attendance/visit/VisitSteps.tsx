import {useIsFocused} from '@react-navigation/native';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../../assets/pictures';
import {TaskToDoList} from '../../common/outlet/TaskToDoList';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import type {VisitedOutlet} from '../../core/state/areas/visits';
import {useAppState} from '../../core/state/store';
import {CommonConst} from '../../texts/CommonConst';
import {EventConst} from '../../texts/EventConst';
import {MainButton} from '../MainButton';
import {CheckOutMessage} from './CheckOutMessage';
import {CheckoutPopup, FinalCheckoutPopup} from './CheckOutSheets';
import {MarketForms} from './MarketForms';
import {PhotoStep} from './PhotoStep';
import {RemarksBox} from './RemarksBox';
import {StepIndicator} from './StepIndicator';
import {SummaryCard} from './SummaryCard';
import {usePhotos} from './usePhotos';
import {openSummary, useVisit, type VisitProps} from './useVisit';

/** A visit in steps: tasks if there are any, photos, the rest. */
export function VisitSteps({merchantDetails, step, navigation}: VisitProps) {
  const outlet = merchantDetails.data ?? {};
  const {remarks, tasks, sheet, showSheet, checkOut} = useVisit(outlet);
  const photos = usePhotos(outlet.Mobile_No ?? '');
  const offersSummary = useAppState('checkInDetails')?.data?.isOutletSummeryEnabled;
  const isFocused = useIsFocused();

  const steps = [
    ...(tasks.length > 0 ? [CommonConst.TASKS_TO_DO] : []),
    CommonConst.ADD_PHOTOS,
    CommonConst.ADDITIONAL_DETAILS,
  ];
  const shown = steps[step - 1];
  const isLast = step === steps.length;
  const goTo = (next: number) => navigation.setParams({step: next});

  const goOn = () => {
    if (shown !== CommonConst.TASKS_TO_DO && !photos.areComplete()) return;
    if (isLast) showSheet('confirm');
    else goTo(step + 1);
  };

  return (
    <View style={styles.screen}>
      {/* Each step begins at its top. */}
      <ScrollView key={step} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <StepIndicator titles={steps} current={step} onSelect={goTo} />
        {step === 1 && <OutletCard outlet={outlet} />}
        {shown === CommonConst.TASKS_TO_DO && <TaskToDoList tasksToDoList={tasks} />}
        {shown === CommonConst.ADD_PHOTOS && <PhotoStep photos={photos} />}
        {isLast && (
          <>
            <RemarksBox
              remarks={remarks}
              subLabel={CommonConst.REMARKES_SUB_TEXT}
              placeholder={CommonConst.TYPE_HERE}
            />
            <MarketForms />
            {offersSummary && <SummaryCard onPress={() => openSummary(merchantDetails)} />}
          </>
        )}
      </ScrollView>
      <View style={styles.foot}>
        <MainButton
          title={isLast ? CommonConst.CHECKOUT_BUTTON_TEXT : CommonConst.NEXT_BUTTON_TEXT}
          onPress={goOn}
        />
      </View>
      {isFocused && sheet === 'confirm' && (
        <CheckoutPopup
          onClose={() => showSheet(undefined)}
          onConfirm={() => {
            showSheet(undefined);
            checkOut();
          }}
        />
      )}
      {isFocused && sheet === 'final' && (
        <FinalCheckoutPopup onDrag={() => showSheet(undefined)} onConfirm={() => navigation.popToTop()} />
      )}
      <CheckOutMessage navigation={navigation} event={EventConst.Trovik_CHECK_OUT_SUCCESSFUL} />
    </View>
  );
}

const OutletCard = ({outlet: {retailerName, retailerAddress}}: {outlet: VisitedOutlet}) => (
  <View style={styles.outlet}>
    <Picture name="outlet" size={40} />
    <View style={styles.texts}>
      <Text style={styles.name}>{retailerName}</Text>
      <Text style={styles.address}>{retailerAddress}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  screen: {flex: 1},
  page: {gap: 16, padding: 12},
  foot: {paddingHorizontal: 12, backgroundColor: COLORS.white},
  outlet: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: COLORS.white,
  },
  texts: {flex: 1, gap: 2},
  name: {fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 14, color: COLORS.color_292C31},
  address: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 12, lineHeight: 17, color: COLORS.color_696B6F},
});
