import {openAppSettings} from '@/device/links';
import {isAirplaneMode, isConnected} from '@/device/network';
import {askPermission} from '@/device/permissions';
import {apiLevel} from '@/device/phone';
import {withLimit} from '@/host/askHost';
import {simCardInfo} from '@/host/SimBinding';
import {settings} from '@/settings';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {dispatch, store} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';

/**
 * Asks for the permission to read the SIM cards, and reads them. Returns false if it is refused, which the user was
 * told.
 */
export async function requestPermissions(): Promise<boolean> {
  const [, phoneState] = await askPermission(
    'sms',
    'phoneState',
    ...(apiLevel >= 24 ? (['phoneNumbers'] as const) : []),
  );
  if (phoneState) await getSimInfo();
  else onErrorHandler({message2: CommonConst.SMS_PERMISSION, callbackfn: openAppSettings});
  return phoneState;
}

async function getSimInfo(): Promise<void> {
  const sims = await simCardInfo().catch(() => undefined);
  // An empty list means that the cards were taken out; no list, that the host doesn't know.
  if (sims) dispatch.saveSimInfo(sims);
}

async function findNetworkObstacle(): Promise<string | undefined> {
  if (!(await isConnected())) return CommonConst.INTERNET_CONNECTION_ERROR;
  return (await isAirplaneMode()) ? CommonConst.AIRPLANE_MODE_ERROR : undefined;
}

/** The error text if this phone can't be registered now. */
export async function findObstacle(): Promise<string | undefined> {
  const obstacle = await withLimit(findNetworkObstacle(), settings.limits.hostCall, undefined).catch(
    () => CommonConst.INTERNET_CONNECTION_ERROR,
  );
  if (obstacle) return obstacle;
  if (!store.getState().simInfo?.length) return CommonConst.INSERT_SIM_CARD_ERROR;
  return undefined;
}
