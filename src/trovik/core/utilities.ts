import {format} from 'date-fns/format';
import {fileSize} from '@/device/files';
import {apiLevel} from '@/device/phone';
import {withLimit} from '@/host/askHost';
import {getDeviceInfo} from '@/host/GeoLocation';

/** The pause between a popup and the screen that follows it, and how long a field's error stays. */
export const TIMEOUT = 1000;

export const getCurrentDateTime = () => Date.now();

/** The phone's date and time, in the form that the services use. */
export const dateTime = () => format(new Date(), "yyyy-MM-dd'T'HH:mm:ss");

/** A day, in the form that requests use. */
export const toServiceDate = (day: Date) => format(day, 'dd-MM-yyyy');

/** The phone's Android API level: the host's, or our own value if the host takes over a second. */
export async function getAndroidOSApiLevel(): Promise<number> {
  const info = await withLimit(getDeviceInfo(), 1000, undefined).catch(() => undefined);
  return Number(info?.API_Level) || apiLevel;
}

export async function getPdfFileSizeInMB(path: string): Promise<string | null> {
  try {
    return ((await fileSize(path)) / 1048576).toFixed(2);
  } catch {
    return null;
  }
}
