import {jsonHeaders} from '@/shared/requests/http';
import {generateRandomFeSessionId, randomKeyGenerator} from '@/shared/requests/random';
import {sleep} from '@/shared/sleep';
import {track} from '@/shared/track';
import {filterNSortFormIcons} from '@/trovik/common/formLinks/formIcons';
import {checkInAPIServiceHandler} from '@/trovik/common/visit/checkInConfig';
import {closeOpenVisit} from '@/trovik/common/visit/openVisit';
import {isVisitMeasured} from '@/trovik/common/visit/visitTimer';
import {getApiUrl, getApiUrlFeatureControl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {getAPITechnicalError, initiateGETAPICall} from '@/trovik/core/requests/parallelRequests';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {userHeader} from '@/trovik/core/session';
import {dispatch} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {filterNSortRoleIcons} from './roleIcons';

const REFRESH_DELAY = 2000;

interface Roles {
  trovikRoleResponse?: {trovikIconList?: unknown};
}

/** Fetches the user's features, and returns whether that has worked. */
async function fetchRoleIcons(signal: AbortSignal, {withoutLoader = false} = {}): Promise<boolean> {
  const {value} = await initiateAPICall({
    url: getApiUrl('NEW_ROLES_API'),
    headers: {...jsonHeaders, ...userHeader()},
    payload: {key: 'nodata'},
    whenIdle: 'role icons',
    withoutLoader,
    read: ({data}: ServiceResponse<Roles>) => {
      if (signal.aborted) return;
      if (!data?.trovikRoleResponse) return getAPITechnicalError();
      filterNSortRoleIcons(data.trovikRoleResponse.trovikIconList);
      return true;
    },
  });
  return !!value;
}

/**
 * Prepares the home: fetches the features, checks out a visit that an earlier run has left open, and fetches the forms.
 */
export async function checkPromoterCheckinStatus(signal: AbortSignal): Promise<void> {
  filterNSortFormIcons();
  track(EventConst.Trovik_FETCH_IconsByRoles);
  if (!(await fetchRoleIcons(signal))) return;
  // A visit goes on if the host closes the app and starts it again in the same run. Under the loader, a slow reply about
  // the visit would block every start of the app.
  const isSettled = isVisitMeasured() || (await closeOpenVisit('application kill', {withoutLoader: true}));
  if (isSettled && !signal.aborted) await checkInAPIServiceHandler();
}

/** Fetches the features and the forms again. */
export async function refreshHome(signal: AbortSignal): Promise<void> {
  filterNSortFormIcons();
  await sleep(REFRESH_DELAY);
  if (signal.aborted) return;
  if (await fetchRoleIcons(signal, {withoutLoader: true})) void checkInAPIServiceHandler();
}

interface FeatureFlags {
  isPanMandatoryRetOnb?: boolean;
  shop_photo_automation_enable?: boolean;
}

/** Fetches the bank's switches for the retailer onboarding. */
export async function getFeatureControlFlags(): Promise<void> {
  const flags = await initiateGETAPICall<FeatureFlags>(
    getApiUrlFeatureControl('FEATURE_CONTROL'),
    {...jsonHeaders, contentid: randomKeyGenerator(), feSessionId: generateRandomFeSessionId(12)},
    {raw: true},
  );
  if (flags?.isPanMandatoryRetOnb === undefined) return;
  dispatch.isPanMandatoryRetOnb(flags.isPanMandatoryRetOnb);
  dispatch.isShopPhotoAutomationEnable(flags.shop_photo_automation_enable ?? false);
}
