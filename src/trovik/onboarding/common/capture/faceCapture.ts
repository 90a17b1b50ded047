// Starts the face-capture app, for an e-KYC (KUA) or an authentication (AUA). What it captures comes as an event of
// the host, so nobody waits for these calls or minds their failure.

import * as AUA from '@/host/PromoterFaceAuthAUA';
import * as KUA from '@/host/PromoterFaceAuthKUA';
import {idProdEnvironment} from '@/trovik/core/environment';
import {dispatch} from '@/trovik/core/state/store';

const environment = idProdEnvironment ? 'PROD' : 'PRE_PROD';

const ignored = () => undefined;
const loaderOff = () => dispatch.toggleLoader(false);

/** Looks for the face-capture app; the host offers to install it. */
export const checkfaceAuthAppInstallation = () =>
  void KUA.checkFaceRdServiceInstallation(environment).catch(loaderOff);
export const verifyfaceAuthAppInstallation = () =>
  void AUA.checkFaceRdServiceInstallation(environment).catch(loaderOff);

export const initiateKUAFaceAuthSession = (aadhaarNumber: string) =>
  void KUA.initiateKUAFaceRdServiceSession(environment, aadhaarNumber).catch(ignored);
export const initiateAUAFaceAuthSession = () =>
  void AUA.initiateAUAFaceRdServiceSession(environment).catch(ignored);
