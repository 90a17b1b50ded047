import {versionName} from '@/device/phone';
import {settings} from '@/settings';

/** Anything but a "debug" build talks to the production services. */
export const idProdEnvironment = settings.buildType !== 'debug';

export const appVersion = versionName;

// Path segments of the merchant test environments.
export const MER_DEV_ENV = 'mer-dev/';
export const MER_QA_ENV = 'mer-qa/';
export const MER_UAT_ENV = 'retuat60/';
