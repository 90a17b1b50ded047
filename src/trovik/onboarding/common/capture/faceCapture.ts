// Starts the face-capture app, for an e-KYC (KUA) or an authentication (AUA). The host reports the result in an event,
// so nothing waits for these calls, and the user isn't told if one fails.

import * as AUA from '@/host/PromoterFaceAuthAUA';
import * as KUA from '@/host/PromoterFaceAuthKUA';
import {idProdEnvironment} from '@/trovik/core/environment';
import {dispatch} from '@/trovik/core/state/store';

const environment = idProdEnvironment ? 'PROD' : 'PRE_PROD';

const ignored = () => undefined;
const loaderOff = () => dispatch.toggleLoader(false);

/** Asks the host to look for the face-capture app, and to offer its installation. */
export const checkfaceAuthAppInstallation = () =>
  void KUA.checkFaceRdServiceInstallation(environment).catch(loaderOff);
export const verifyfaceAuthAppInstallation = () =>
  void AUA.checkFaceRdServiceInstallation(environment).catch(loaderOff);

export const initiateKUAFaceAuthSession = (aadhaarNumber: string) =>
  void KUA.initiateKUAFaceRdServiceSession(environment, aadhaarNumber).catch(ignored);
export const initiateAUAFaceAuthSession = () =>
  void AUA.initiateAUAFaceRdServiceSession(environment).catch(ignored);
