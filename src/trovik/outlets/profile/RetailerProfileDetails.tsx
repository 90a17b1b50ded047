/*
 * Shows a retailer's profile under a header, with a check-in button as its footer. The main data
 * arrive as route parameters, loaded before the screen opens; only the top use cases and the
 * hierarchy are loaded here, by useFigures. Sections whose data are missing are left out, except
 * for the subscription and the outlet's details, which are drawn regardless. The check-in runs
 * apart from the profile's state: it needs just the outlet's number and finds the address when the
 * button is pressed.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {Button} from '@/shared/ui/Button';
import {Screen} from '@/shared/ui/Screen';
import {Span} from '@/shared/ui/Txt';
import type {RetailerProfileParams} from '@/trovik/common/outlet/retailers';
import {TaskToDoList} from '@/trovik/common/outlet/TaskToDoList';
import {findAddress} from '@/trovik/common/visit/addressHolder';
import {CheckInGate} from '@/trovik/common/visit/gates';
import {frameLife} from '@/trovik/core/frameLife';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {coverBetweenPopups} from '@/trovik/core/overlays/loaderFor';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {buttonStyles} from '@/trovik/core/widgets/buttonStyles';
import {CustomScreenHeader} from '@/trovik/core/widgets/CustomScreenHeader';
import {SectionTitle} from '@/trovik/core/widgets/SectionTitle';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {AboutCard} from './AboutCard';
import {HeirarchyDetails} from './HeirarchyDetails';
import {LastVisitBanner} from './LastVisitBanner';
import {PrimeSubscriptionCard} from './PrimeSubscriptionCard';
import {
  fetchRetailerHeirarchy,
  fetchTopUseCases,
  type RetailerHierarchy,
  type TopUseCase,
} from './profileRequests';
import {TopusecaseListComponent} from './TopusecaseListComponent';
import {UsecaseRightsCard} from './UsecaseRightsCard';
import {VisitRetailerOutletCard} from './VisitRetailerOutletCard';

/** A retailer's profile, from which a visit can be begun. `key` makes it start anew when another retailer is shown. */
export const RetailerProfileDetails = ({
  route: {params},
  navigation,
}: ScreenProps<'RetailerProfileDetails'>) => (
  <>
    <CustomScreenHeader title={params.screenTitle ?? ''} onBackPress={navigation.goBack} />
    <Screen
      key={params.outletDetails.outletNumber}
      footer={
        <Button
          {...buttonStyles.blackButton}
          title={CommonConst.CHECK_IN_LABEL}
          onPress={() => checkIn(params.outletDetails.outletNumber)}
        />
      }
    >
      <Profile {...params} />
    </Screen>
  </>
);

const checkIn = (outletNo?: string) =>
  CheckInGate({
    tapEvent: EventConst.TVK_C_TM_RET_CHECKIN_BUTTON,
    // coverBetweenPopups is called at once, while the search is starting, and what it returns runs
    // when the search ends, whether it succeeded or failed. Wrapping it in another function would
    // delay the cover until it is no longer needed.
    newAddress: async () => {
      // The loader returns after a popup of other work: the check-in would otherwise close a customer's application.
      const address = await findAddress(frameLife()).finally(coverBetweenPopups());
      // Only '' is told to the user. Another result without an address ends quietly, and the next
      // line turns both into undefined, so the gate has a single value for "no address".
      if (address === '') onErrorHandler({message2: MessageConst.LOC_TECHNICAL_ERROR});
      return address || undefined;
    },
    outletNo,
  });

/**
 * A component of its own below the keyed Screen, so that another outlet number mounts it anew and
 * the figures of the previous retailer vanish with its state.
 */
function Profile(profile: RetailerProfileParams) {
  const {outletDetails, lastVisitDetail, taskList, useCaseRights, primeSubscriptionDetails} = profile;
  const {outletNumber, latitude, longitude} = outletDetails;
  const {topUseCases, hierarchy} = useFigures(profile);
  // The conditions are made boolean by `!!` or a comparison, because React Native can't draw a
  // bare 0 outside a text. A latitude or longitude of 0 counts as missing, and the visit card is
  // then left out.
  return (
    <>
      {lastVisitDetail && Object.keys(lastVisitDetail).length > 0 && (
        <LastVisitBanner lastVisitDetail={lastVisitDetail} />
      )}
      {!!outletNumber && !!latitude && !!longitude && (
        <VisitRetailerOutletCard outletNumber={outletNumber} latitude={latitude} longitude={longitude} />
      )}
      {taskList.length > 0 && <TaskToDoList tasksToDoList={taskList} />}
      {topUseCases.length > 0 && (
        <View>
          <SectionTitle>
            Top use-case
            <Span size={12} weight="regular" tone="muted">
              {' '}
              (This month)
            </Span>
          </SectionTitle>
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
    </>
  );
}

/** The figures that the profile loads itself, one after the other. */
function useFigures({outletDetails: {outletNumber}, fromScreen}: RetailerProfileParams) {
  const [topUseCases, setTopUseCases] = useState<TopUseCase[]>([]);
  // Undefined until loaded. Null is allowed too, and either value leaves the section out.
  const [hierarchy, setHierarchy] = useState<RetailerHierarchy | null>();
  useEffect(() => {
    if (!outletNumber) return;
    // An effect may return nothing but a cleanup function, so the async work runs in a function of
    // its own whose promise is dropped.
    void (async () => {
      const useCases = await fetchTopUseCases(outletNumber);
      // Nothing, as after a 404, ends the loading here and the hierarchy isn't requested. An empty
      // list is truthy and goes on: the section of use cases stays hidden, but the hierarchy is
      // still loaded.
      if (!useCases) return;
      // Set before the hierarchy is awaited, so the use cases can appear while it loads.
      setTopUseCases(useCases);
      setHierarchy(await fetchRetailerHeirarchy(outletNumber, fromScreen));
    })();
  }, [outletNumber, fromScreen]);
  return {topUseCases, hierarchy};
}
