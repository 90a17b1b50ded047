import {randomKeyGenerator} from '@/shared/requests/random';
import {fetchNativeHeaders} from '@/trovik/core/session';
import type {FseAppState} from '@/trovik/core/state/areas/promotion';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {finishUpgrade} from '../service/finishUpgrade';
import {serviceHeaders, stateHeaders} from '../service/fseHeaders';
import {getFseOnbApiUrl} from '../service/getFseOnbApiUrl';
import {initiateFseApi} from '../service/initiateFseApi';

/** The reads from the home send the id of the cached headers. The steps create a new id for each read. */
const cachedContentId = () => ({contentid: fetchNativeHeaders()?.contentid});

export const readRegistration = () =>
  initiateFseApi<FseAppState>({
    url: getFseOnbApiUrl('GET_STATE_PHONE'),
    headers: () => stateHeaders(cachedContentId()),
  });

export const finishPendingUpgrade = (signal: AbortSignal) =>
  finishUpgrade({signal, headers: cachedContentId}, {appType: CommonConst.PRM_FSE});

export const openApplication = (pincode: string) =>
  initiateFseApi<{appId?: string; maskedAadhaar?: string}>({
    url: getFseOnbApiUrl('FSE_UPGRADE'),
    headers: () => serviceHeaders({contentid: randomKeyGenerator()}),
    payload: {pincode},
  });
