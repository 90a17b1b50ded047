import {PermissionsAndroid} from 'react-native';

const permissions = {
  camera: PermissionsAndroid.PERMISSIONS.CAMERA,
  microphone: PermissionsAndroid.PERMISSIONS.RECORD_AUDIO,
  readStorage: PermissionsAndroid.PERMISSIONS.READ_EXTERNAL_STORAGE,
  fineLocation: PermissionsAndroid.PERMISSIONS.ACCESS_FINE_LOCATION,
  sms: PermissionsAndroid.PERMISSIONS.READ_SMS,
  phoneState: PermissionsAndroid.PERMISSIONS.READ_PHONE_STATE,
  phoneNumbers: PermissionsAndroid.PERMISSIONS.READ_PHONE_NUMBERS,
};

export type PermissionName = keyof typeof permissions;

/** Asks the user for all permissions that aren't granted yet. Returns for each name whether it is granted now. */
export async function askPermission(...names: PermissionName[]): Promise<boolean[]> {
  const asked = names.map(name => permissions[name]);
  // Some releases of Android 12 ignore a request for the fine location alone.
  if (names.includes('fineLocation')) asked.push(PermissionsAndroid.PERMISSIONS.ACCESS_COARSE_LOCATION);
  const answers = await PermissionsAndroid.requestMultiple(asked);
  return names.map(name => answers[permissions[name]] === 'granted');
}
