import type {TestEnvironment} from '../state/areas/session';

/** Loads the address tables again, since they read the build type only once. */
function build(buildType: string) {
  jest.resetModules();
  require('@/settings').settings.buildType = buildType;
  const {dispatch} = require('../state/store') as typeof import('../state/store');
  return {
    ...(require('./endpoints') as typeof import('./endpoints')),
    ...(require('./onboardingEndpoints') as typeof import('./onboardingEndpoints')),
    pick: (environment: TestEnvironment) => dispatch.getEnvType(environment),
  };
}

test.each([
  ['release', 'https://services.trovik.example/ret172/app-services/v1/dashboard/check-out'],
  ['preprod', 'https://preprod.trovik.example/ret172/app-services/v1/dashboard/check-out'],
  ['debug', 'https://test.trovik.example/trovik/app-services/v1/dashboard/check-out'],
])('a %s build has its own app services', (buildType, url) => {
  expect(build(buildType).getApiUrl('CHECK_OUT')).toBe(url);
});

test.each<[TestEnvironment, string, string]>([
  ['ev1', 'test.trovik.example/trovik/app-services/v1/x', 'test.trovik.example/trovik/app-services/v1/x'],
  ['ev1', 'test.trovik.example/trovik/kpi-service/v1', 'test.trovik.example/trovik/kpi-service/ev1/v1'],
  ['ev2', 'test.trovik.example/trovik/app-services/v1', 'test.trovik.example/trovik/app-services/ev2/v1'],
  ['uat', 'test.trovik.example/trovik/actors/v1/x', 'uat.trovik.example/trovikuat/actors/v1/x'],
  ['uat', 'test.trovik.example/ret130/prm/v2/otp', 'uat.trovik.example/trovikuat/prm/v2/otp'],
  ['uat', 'test.trovik.example/ret150/v2/otp', 'test.trovik.example/ret150/v2/otp'],
])('in %s a test build asks %s at %s', (environment, url, moved) => {
  const {pick, transformUrl} = build('debug');
  pick(environment);
  expect(transformUrl(`https://${url}`)).toBe(`https://${moved}`);
});

test('onboarding paths differ by build and by who is onboarded', () => {
  const test = build('debug').getOnbApiUrl;
  expect(test('SEND_OTP', 'RET')).toBe('https://test.trovik.example/ret150/v2/otp/send');
  expect(test('PRM_SIGNUP', 'Prm')).toContain('/ret130/prm/api/v4/signup/');
  const release = build('release').getOnbApiUrl;
  expect(release('SEND_OTP', 'Prm')).toBe('https://services.trovik.example/trovikapp/prm/v2/otp/send');
  expect(release('CUSTOMER_CREATE', 'PRM_FSE')).toContain('/trovikapp/api/v4/customers/create');
});

test('a value put into a path cannot change the path', () => {
  const {fillIn} = build('release');
  expect(fillIn('/state/{appId}/x', {appId: 'a/../b?c'})).toBe('/state/a%2F..%2Fb%3Fc/x');
});
