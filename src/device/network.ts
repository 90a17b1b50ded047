import NetInfo from '@react-native-community/netinfo';
import DeviceInfo from 'react-native-device-info';

/** Milliseconds to wait: the library looks at the connection only when it is first asked, and answers "unknown". */
const FIRST_LOOK = 500;

export async function isConnected(): Promise<boolean> {
  let {type} = await NetInfo.fetch();
  if (type === 'unknown') {
    await new Promise(resolve => setTimeout(resolve, FIRST_LOOK));
    ({type} = await NetInfo.refresh());
  }
  return type !== 'none';
}

export const isAirplaneMode = (): Promise<boolean> => DeviceInfo.isAirplaneMode();
