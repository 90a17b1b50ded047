import {settings} from '@/settings';
import {idProdEnvironment} from '@/trovik/core/environment';

const application = (path: string) => ({
  test: `/trovik/prm/api/v1/${path}`,
  production: `/trovikapp/prm/api/v1/${path}`,
});
const appService = (path: string) => ({
  test: `/trovik/app-services/v1/${path}`,
  production: `/ret172/app-services/v1/${path}`,
});

const FSE_ENDPOINTS = {
  FSE_UPGRADE: application('application/fse/fseUpgradation'),
  GET_STATE_PHONE: application('application/fse/state/phone'),
  GET_CIRCLE_DETAILS: {test: '/ret130/api/v1/pincodes/', production: '/trovikapp/api/v1/pincodes/'},
  FSE_PROFILE_DATA: appService('promoter/'),
  FSE_STATIC_DATA: appService('fse/config'),
  FSE_CUSTOMER_CREATE: appService('fse/customer/create'),
  FSE_AUA_CONSENT: application('application/fse/saveConsent'),
  FSE_AUA_BIOMETRIC: application('docs/aadhaar/fse/aua'),
  FSE_UPGRADATION_DONE: application('application/fse/fseUpgradationDone'),
};

export function getFseOnbApiUrl(name: keyof typeof FSE_ENDPOINTS): string {
  const {test, production} = FSE_ENDPOINTS[name];
  const {hosts} = settings;
  return idProdEnvironment ? `https://${hosts.production}${production}` : `https://${hosts.test}${test}`;
}
