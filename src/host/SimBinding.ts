import {NativeModules} from 'react-native';
import {askHost, askUser, withOrWithout} from './askHost';

export interface SimCardRecord {
  /** The slot's number. */
  id: number;
  /** None for a card without network. */
  operatorName?: string | null;
  simMcc: string;
  simMnc: string;
  SubscriptionId: number;
}

/** A host answers through the callback, or gives the list or a promise of it back. */
export const simCardInfo = () =>
  askHost<SimCardRecord[] | undefined>((answer, fail) => {
    const given = withOrWithout((...callback) => NativeModules.SimBinding.simCardInfo(...callback), answer);
    if (given) Promise.resolve(given).then(answer, fail);
  });

/** Wraps a text into the token that registers the device. */
export const getRegisterSimToken = (text: string) =>
  askHost<string>(answer => NativeModules.SimBinding.getRegisterSimToken(text, answer));

/** Opens the phone's SMS composer; settles when the user has left it, sent or not. */
export const sendSMSIntent = (sms: {body: string; recipients: string; successTypes: string[]}) =>
  askUser<void>(left => NativeModules.SimBinding.sendSMSIntent(sms, () => left()));

/** Brings the app to the front again. */
export const navigateBackToApp = (): void => NativeModules.SimBinding.navigateBackToApp();
