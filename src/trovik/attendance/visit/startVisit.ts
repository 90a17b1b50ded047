// Measures a visit until its check-out, even after its screen has closed, and while the app is in the background.

import {getDistanceFromLatLonInKm} from '@/shared/distance';
import {readFigure} from '@/shared/readFigure';
import {jsonHeaders} from '@/shared/requests/http';
import {track} from '@/shared/track';
import {checkOut, enterVisit, isCurrent, isSameOutlet} from '@/trovik/common/visit/openVisit';
import {isGateRunning} from '@/trovik/common/visit/runExclusively';
import {startVisitTimer, stopVisitTimer} from '@/trovik/common/visit/visitTimer';
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import {loaderFor} from '@/trovik/core/overlays/loaderFor';
import {isScreenBusy} from '@/trovik/core/overlays/whenScreenIsFree';
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import {
  enableBackgroundLocationTracking,
  refreshLocation,
  refreshLocationOrUseLast,
} from '@/trovik/core/phone/positions';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import type {VisitedOutlet} from '@/trovik/core/state/areas/visits';
import {dispatch, store} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';

/** What a visit needs from its screen. */
interface VisitScreen {
  /** What has been typed by now. */
  remarks: () => string;
  /** Tells the user that the visit is checked out. */
  onOver: () => void;
}

type Mode = 'AUTO' | 'proper';

/** Starts to measure a visit. Returns the function for the user's own check-out. */
export function startVisit(outlet: VisitedOutlet, {remarks, onOver}: VisitScreen): () => void {
  const visit = enterVisit(outlet.Mobile_No);
  forgetFormerCheckIn(outlet);

  /**
   * False while a gate runs, the checks before a check-in or the start of a day: it may be leading back into this
   * visit, which must stay open then.
   */
  const mayEnd = () => isCurrent(visit) && !isGateRunning();

  // Of several check-outs, the first that has ended takes the loader away.
  const loader = loaderFor();
  const checkOutInFront = async (mode: Mode) => {
    loader.show();
    const mayGoOn = mode === 'AUTO' || (await refreshLocationOrUseLast());
    const isOver = mayGoOn && mayEnd() && (await checkOut(visit, remarks));
    loader.hide();
    return isOver;
  };

  const onCheckOutHandler = async (mode: Mode) => {
    track(EventConst.Trovik_MerchantDetails_CHECK_OUT);
    const isElsewhere = mode === 'AUTO' && !isVisitShown();
    const isOver = await (isElsewhere
      ? checkOut(visit, remarks, {inBackground: true})
      : checkOutInFront(mode));
    if (!isOver) return;
    onOver();
    dispatch.isTimerON(false);
  };

  const measure = (from: VisitedOutlet, to: GeoPosition) => {
    if (!mayEnd() || visit.checkOut) return;
    const [latitude, longitude] = placeOf(from);
    const distance = 1000 * getDistanceFromLatLonInKm(latitude, longitude, to.latitude, to.longitude);
    dispatch.setTravelledDistance(distance);
    const limit = readFigure(store.getState().locationConfig);
    if (limit > 0 && distance >= limit) {
      stopVisitTimer();
      void onCheckOutHandler('AUTO');
    }
  };

  startVisitTimer(async () => {
    dispatch.isTimerON(true);
    const position = await refreshLocation({
      inBackground: true,
      // A failure isn't shown while the user is busy: the next tick tries again.
      get aborted() {
        return !isCurrent(visit) || isScreenBusy();
      },
    });
    if (position) measure(outlet, position);
  });

  const {checkInDetails, userDetails} = store.getState();
  const checkedInOutlet = checkInDetails?.data;
  if (userDetails?.category === CommonConst.TVK && checkedInOutlet) {
    track(EventConst.TVK_CKECKED_IN_BG_LOC_ENABLED);
    enableBackgroundLocationTracking(String(checkedInOutlet.inactivityLimit ?? ''), fix => {
      track(EventConst.TVK_CKECKED_IN_BG_LOC_FETCHED);
      measure(checkedInOutlet, fix);
      captureLocationDetails(fix);
    }).catch(() => undefined);
  }

  return () => {
    if (isCurrent(visit)) void onCheckOutHandler('proper');
    else onOver();
  };
}

/** False too if the host has closed the app meanwhile. */
const isVisitShown = () =>
  navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'MerchantDetails';

/** Deletes the stored details of a check-in if it was at another outlet. A resumed visit has no check-in of its own. */
function forgetFormerCheckIn({Mobile_No, GEO_CHECKOUT_LIMIT}: VisitedOutlet) {
  if (!isSameOutlet(store.getState().checkInDetails?.data?.Mobile_No, Mobile_No)) {
    dispatch.fetchCheckInDetails(null);
    dispatch.setLocationConfig(null);
  }
  if (GEO_CHECKOUT_LIMIT) dispatch.setLocationConfig(GEO_CHECKOUT_LIMIT);
}

const placeOf = (outlet: VisitedOutlet) => [
  'latitude' in outlet ? outlet.latitude : outlet.retailerLatitude,
  'longitude' in outlet ? outlet.longitude : outlet.retailerLongitude,
];

/** Tells the bank the position of a metro agent. */
function captureLocationDetails({latitude, longitude}: GeoPosition) {
  track(EventConst.TVK_NCMC_LOC_POLLING);
  void initiateAPICall({
    url: getApiUrl('NCMC_CAPTURE_LOCATION_DETAILs'),
    headers: {...jsonHeaders, latitude: String(latitude), longitude: String(longitude)},
    payload: {outletNo: store.getState().checkInDetails?.data?.Mobile_No ?? ''},
    inBackground: true,
  });
}
