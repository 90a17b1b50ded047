import NetInfo from '@react-native-community/netinfo';
import DeviceInfo from 'react-native-device-info';

export const isConnected = async (): Promise<boolean> => (await NetInfo.fetch()).isConnected === true;

export const isAirplaneMode = (): Promise<boolean> => DeviceInfo.isAirplaneMode();
