import {checkInAPIServiceHandler} from '../common/checkInConfig';
import {closeOpenVisit} from '../common/openVisit';
import {getApiUrl, getApiUrlFeatureControl} from '../core/endpoints';
import {filterNSortFormIcons} from '../core/formIcons';
import {initiateAPICall} from '../core/initiateAPICall';
import {getAPITechnicalError, initiateGETAPICall} from '../core/onboardingRequests';
import {generateRandomFeSessionId, randomKeyGenerator} from '../core/random';
import {actions} from '../core/state';
import {store} from '../core/store';
import {track} from '../core/track';
import {EventConst} from '../texts/EventConst';
import {filterNSortRoleIcons} from './roleIcons';

const json = {Accept: 'application/json', 'Content-Type': 'application/json'};

interface Roles {
  trovikRoleResponse?: {trovikIconList?: unknown};
}

/** Loads the user's features. What `next` asks the bank for goes out before anything that waits. */
async function fetchRoleIcons(home: AbortSignal, next: () => void): Promise<void> {
  await initiateAPICall<Roles>({
    url: getApiUrl('NEW_ROLES_API'),
    headers: {...json, jwt_payload: JSON.stringify({mobileno: store.getState().userDetails?.mobileNo})},
    payload: {key: 'nodata'},
    whenIdle: 'role icons',
    onSuccess: ({data}) => {
      if (home.aborted) return;
      if (!data?.trovikRoleResponse) return getAPITechnicalError();
      store.dispatch(actions.toggleLoader(false));
      filterNSortRoleIcons(data.trovikRoleResponse.trovikIconList);
      next();
    },
  });
}

/** What the home begins with: features, then the end of a visit that an earlier run left open, then the forms. */
export async function checkPromoterCheckinStatus(home: AbortSignal): Promise<void> {
  store.dispatch(actions.toggleLoader(true));
  filterNSortFormIcons();
  track(EventConst.Trovik_FETCH_IconsByRoles);
  await fetchRoleIcons(home, async () => {
    // The host may close the app and start it again while its code stays loaded: a visit goes on meanwhile.
    const goesOn = store.getState().nIntervalID !== 0;
    const isSettled = goesOn || (await closeOpenVisit('application kill'));
    if (isSettled && !home.aborted) await checkInAPIServiceHandler();
  });
}

/** Loads features and forms anew. */
export async function refreshHome(home: AbortSignal): Promise<void> {
  filterNSortFormIcons();
  await new Promise(resolve => setTimeout(resolve, 2000));
  if (!home.aborted) await fetchRoleIcons(home, checkInAPIServiceHandler);
}

interface FeatureFlags {
  isPanMandatoryRetOnb?: boolean;
  shop_photo_automation_enable?: boolean;
}

/** Loads the switches of the retailer onboarding. */
export const getFeatureControlFlags = () =>
  initiateGETAPICall<FeatureFlags>(
    getApiUrlFeatureControl('FEATURE_CONTROL'),
    {...json, contentid: randomKeyGenerator(), feSessionId: generateRandomFeSessionId(12)},
    ({isPanMandatoryRetOnb, shop_photo_automation_enable = false}) => {
      if (isPanMandatoryRetOnb === undefined) return;
      store.dispatch(actions.isPanMandatoryRetOnb(isPanMandatoryRetOnb));
      store.dispatch(actions.isShopPhotoAutomationEnable(shop_photo_automation_enable));
    },
    true,
  );
