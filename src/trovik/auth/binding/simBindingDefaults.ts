import {Dimensions} from 'react-native';
import {applicationId} from '@/device/phone';
import type {SimCardRecord} from '@/host/SimBinding';
import {generateNumber} from '@/shared/requests/random';
import {getDeviceInfoAsync} from '@/trovik/core/session';
import type {SimInfoEntry} from '@/trovik/core/state/areas/signUp';

// Read once, perhaps while the phone is held sideways: the larger value is the height.
const {width, height} = Dimensions.get('window');

export const toSimInfo = (sim: SimCardRecord, imei: string): SimInfoEntry => ({
  slotId: sim.id,
  simId: `${sim.simMcc}${sim.simMnc}_${sim.id}_${imei.slice(3, 9)}`,
  imei: `${imei}${sim.id}`,
  subscriptionId: sim.SubscriptionId,
});

export type SimBindingDefaults = Awaited<ReturnType<typeof getDefaultValuesForSimBinding>>;

/** The data about the phone and one of its SIM cards, for the sign-in and the device registration. */
export async function getDefaultValuesForSimBinding(sim: SimCardRecord) {
  const info = await getDeviceInfoAsync();
  const {imei, simId, slotId} = toSimInfo(sim, info.IMEI);
  return {
    ver: '1.0',
    feSessionId: generateNumber(12, false),
    channel: 'Android',
    deviceId: info.IMEI,
    languageId: '001',
    appId: applicationId,
    device: {
      imei,
      simId,
      slotId,
      deviceMake: info.Manufacturer,
      deviceModel: info.DeviceModel,
      screenHeight: Math.floor(Math.max(width, height)),
      screenWidth: Math.min(width, height),
      osVersion: info.OS,
      platform: 'Android',
      ip: info.IP_ADDRESS,
      deviceIdentifier: info.IMEI,
    },
    osApiVersion: info.SDKVersion,
    usecase: 'login',
  };
}
