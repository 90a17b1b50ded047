import {NativeModules} from 'react-native';
import {askHost, askUser, withOptionalCallback} from './askHost';

export interface SimCardRecord {
  /** The slot's number. */
  id: number;
  /** Missing for a card without a network. */
  operatorName?: string | null;
  simMcc: string;
  simMnc: string;
  SubscriptionId: number;
}

/** Some hosts answer through the callback, others return the list or a promise of it. */
export const simCardInfo = () =>
  askHost<SimCardRecord[] | undefined>((answer, fail) => {
    const given = withOptionalCallback(
      (...callback) => NativeModules.SimBinding.simCardInfo(...callback),
      answer,
    );
    if (given) Promise.resolve(given).then(answer, fail);
  });

/** Makes the token that registers the device from a text. */
export const getRegisterSimToken = (text: string) =>
  askHost<string>(answer => NativeModules.SimBinding.getRegisterSimToken(text, answer));

/** Opens the phone's SMS composer. Settles when the user has left it, whether the SMS was sent or not. */
export const sendSMSIntent = (sms: {body: string; recipients: string; successTypes: string[]}) =>
  askUser<void>(left => NativeModules.SimBinding.sendSMSIntent(sms, () => left()));

/** Brings the app to the front again. */
export const navigateBackToApp = (): void => NativeModules.SimBinding.navigateBackToApp();
