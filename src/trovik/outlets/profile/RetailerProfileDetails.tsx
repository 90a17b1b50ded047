import {useEffect, useState} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import {scaled} from '../../../shared/ui/scaling';
import {
  fetchRetailerHeirarchy,
  fetchTopUseCases,
  type RetailerHierarchy,
  type RetailerProfileParams,
  type TopUseCase,
} from '../../common/outlet/retailers';
import {TaskToDoList} from '../../common/outlet/TaskToDoList';
import {CheckInGate} from '../../common/visit/gates';
import {findAddress} from '../../common/visit/heldAddress';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import type {ScreenProps} from '../../core/navigation/routeTypes';
import {onErrorHandler} from '../../core/overlays/onErrorHandler';
import {CustomScreenHeader} from '../../core/widgets/CustomScreenHeader';
import {CommonConst} from '../../texts/CommonConst';
import {EventConst} from '../../texts/EventConst';
import {MessageConst} from '../../texts/MessageConst';
import {AboutCard} from './AboutCard';
import {HeirarchyDetails} from './HeirarchyDetails';
import {LastVisitBanner} from './LastVisitBanner';
import {PrimeSubscriptionCard} from './PrimeSubscriptionCard';
import {TopusecaseListComponent} from './TopusecaseListComponent';
import {UsecaseRightsCard} from './UsecaseRightsCard';
import {VisitRetailerOutletCard} from './VisitRetailerOutletCard';

/** A retailer before or instead of a visit. Another retailer in the same place starts with nothing of the former. */
export const RetailerProfileDetails = ({
  route: {params},
  navigation,
}: ScreenProps<'RetailerProfileDetails'>) => (
  <View style={styles.screen}>
    <CustomScreenHeader title={params.screenTitle ?? ''} onBackPress={navigation.goBack} />
    <Profile key={params.outletDetails.outletNumber} {...params} />
    <Pressable
      accessibilityRole="button"
      onPress={() => checkIn(params.outletDetails.outletNumber)}
      style={({pressed}) => [styles.checkIn, pressed && styles.pressed]}
    >
      <Text style={styles.checkInLabel}>{CommonConst.CHECK_IN_LABEL}</Text>
    </Pressable>
  </View>
);

const checkIn = (outletNo?: string) =>
  CheckInGate({
    tapEvent: EventConst.TVK_C_TM_RET_CHECKIN_BUTTON,
    newAddress: async () => {
      const address = await findAddress();
      if (address === '') onErrorHandler({message2: MessageConst.LOC_TECHNICAL_ERROR});
      return address || undefined;
    },
    outletNo,
  });

function Profile(profile: RetailerProfileParams) {
  const {outletDetails, lastVisitDetail, taskList, useCaseRights, primeSubscriptionDetails} = profile;
  const {outletNumber, latitude, longitude} = outletDetails;
  const {topUseCases, hierarchy} = useFigures(profile);
  return (
    <ScrollView contentContainerStyle={styles.sections}>
      {lastVisitDetail && Object.keys(lastVisitDetail).length > 0 && (
        <LastVisitBanner lastVisitDetail={lastVisitDetail} />
      )}
      {!!outletNumber && !!latitude && !!longitude && (
        <VisitRetailerOutletCard outletNumber={outletNumber} latitude={latitude} longitude={longitude} />
      )}
      {taskList.length > 0 && <TaskToDoList tasksToDoList={taskList} />}
      {topUseCases.length > 0 && (
        <View>
          <Text accessibilityRole="header" style={styles.heading}>
            Top use-case<Text style={styles.period}> (This month)</Text>
          </Text>
          <TopusecaseListComponent KpiList={topUseCases} />
        </View>
      )}
      {useCaseRights && useCaseRights.length > 0 && <UsecaseRightsCard usecaseRightsData={useCaseRights} />}
      <PrimeSubscriptionCard
        subscritionType={primeSubscriptionDetails.planType}
        subscritionStatus={primeSubscriptionDetails.renewalStatus}
        planStartDate={primeSubscriptionDetails.planStartDate}
        planEndDate={primeSubscriptionDetails.planEndDate}
      />
      <AboutCard {...outletDetails} />
      {hierarchy && <HeirarchyDetails heirarchyData={hierarchy} />}
    </ScrollView>
  );
}

/** What the profile asks the bank for itself, one after the other. */
function useFigures({outletDetails: {outletNumber}, fromScreen}: RetailerProfileParams) {
  const [topUseCases, setTopUseCases] = useState<TopUseCase[]>([]);
  const [hierarchy, setHierarchy] = useState<RetailerHierarchy>();
  useEffect(() => {
    if (!outletNumber) return;
    void (async () => {
      const useCases = await fetchTopUseCases(outletNumber);
      if (!useCases) return;
      setTopUseCases(useCases);
      setHierarchy(await fetchRetailerHeirarchy(outletNumber, fromScreen));
    })();
  }, [outletNumber, fromScreen]);
  return {topUseCases, hierarchy};
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: COLORS.color_F8F8FF},
  sections: {gap: scaled(16), padding: scaled(16)},
  heading: {
    marginBottom: scaled(8),
    fontFamily: FONT_FAMILY.HeroNewSemiBold,
    fontSize: scaled(16),
    color: COLORS.color_292C31,
  },
  period: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: scaled(12), color: COLORS.color_87888A},
  checkIn: {
    alignItems: 'center',
    margin: scaled(12),
    padding: scaled(14),
    borderRadius: scaled(10),
    backgroundColor: COLORS.black,
  },
  pressed: {opacity: 0.7},
  checkInLabel: {fontFamily: FONT_FAMILY.HeroNewBold, fontSize: scaled(16), color: COLORS.white},
});
