import {APPLICANTS} from '~sandbox/bank/numbers';
import {afterDocumentCheck} from '~sandbox/roots/caStages';
import {openStep} from '~sandbox/testing/opening';
import {press, rest} from '~sandbox/testing/user';

jest.useFakeTimers();
jest.mock('@/settings', () => {
  const {settings} = jest.requireActual('@/settings');
  return {settings: {...settings, buildType: 'debug'}};
});

const log = jest.spyOn(console, 'debug').mockImplementation(() => undefined);

test.each([
  ['ev1', '/cmsb2b/ca_mapp/qa/ca_onb/'],
  ['uat', '/cmsb2b/ca_mapp/ca_onb/'],
] as const)('a login in %s asks the test gateway at %s', async (getEnvType, base) => {
  const sent = await openStep('Login', {state: {getEnvType}});

  expect(sent('/error-messages')).toMatchObject([
    {host: 'testgateway.vantor.example', path: expect.stringContaining(base)},
  ]);
});

test("a fingerprint is read directly from the host's module, and the log shows only requests' paths", async () => {
  const sent = await openStep('BiometricCapture', afterDocumentCheck(APPLICANTS.new));
  log.mockClear();
  await press('Fingerprint');
  await rest();

  expect(sent('/kua')).toMatchObject([{body: {userIdentifier: '234567890124'}}]);
  expect(log.mock.calls).toEqual([['/ca_onb/trovik/api/v2/biometric/aadhaar/kua']]);
});
