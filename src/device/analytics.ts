import {
  getAnalytics,
  logEvent as log,
  logScreenView as logView,
  setAnalyticsCollectionEnabled,
} from '@react-native-firebase/analytics';

export const logEvent = async (name: string): Promise<void> => log(getAnalytics(), name);

export const logScreenView = (name: string): Promise<void> =>
  logView(getAnalytics(), {screen_name: name, screen_class: name});

export const setCollection = (on: boolean): Promise<void> =>
  setAnalyticsCollectionEnabled(getAnalytics(), on);
