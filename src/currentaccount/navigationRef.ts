import {createNavigationContainerRef, type ParamListBase} from '@react-navigation/native';

/** The navigation of this root, whichever stack the host has asked for. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
