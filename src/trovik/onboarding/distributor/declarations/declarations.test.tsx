import {act, screen} from '@testing-library/react-native';
import type {StepRoute} from '@/trovik/onboarding/common/steps/steps';
import {DISTRIBUTORS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {fingerprint} from '~sandbox/host/modules/captures';
import {openDistributorStep, pressTwiceAndWait} from '~sandbox/testing/openDistributorStep';
import {badGateway, SESSION_EXPIRED, unauthorized} from '~sandbox/testing/replies';
import {inFront, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressEach, settle, tap} from '~sandbox/testing/user';

jest.useFakeTimers({now: new Date(2026, 2, 5)});

const distributor = DISTRIBUTORS.atFatca;
const READ = '/get-consents';
const SAVE = '/save-consents';
const AUA = '/aadhaar/aua';

const UNANSWERED = 'Please confirm all declarations for proceeding further';
const TAXED_ABROAD = 'Person should not be eligible for any tax regime outside India';
const NOT_DILIGENT = 'Application cannot proceed unless all steps of due diligence are completed';

type Answer = boolean | null | undefined;

const box = (consentValue?: Answer) => ({consentType: 'checkbox', consentDescription: 'Box', consentValue});
const question = (consentValue?: Answer) => ({...box(consentValue), consentType: 'radioBtn'});

const groups = (rowsOf: Record<string, object[] | undefined>) =>
  ok({
    consents: Object.entries(rowsOf).map(([consentType, consentDescription]) => ({
      consentType,
      consentDescription,
    })),
  });

const fatca = (FATCA_CRS?: object[], FATCA_CUSTOMER_DECLARATION?: object[]) =>
  ['FatcaDeclaration', groups({FATCA_CRS, FATCA_CUSTOMER_DECLARATION})] as const;
const diligence = (DISTT_DUE_DILIGENCE?: object[]) =>
  ['DueDiligenceOfBC', groups({DISTT_DUE_DILIGENCE})] as const;

const open = (route: StepRoute, replies?: Replies) => openDistributorStep(route, {distributor, replies});

const typesOf = ({body}: {body: {consents: {consentType: string}[]}}) =>
  body.consents.map(row => row.consentType);

test.each<[string, StepRoute, Reply, string]>([
  ['an unanswered box', ...fatca([question(true)], [box()]), UNANSWERED],
  ['an unanswered question', ...fatca([question(null)], []), UNANSWERED],
  ['no second group', ...fatca([question(false)], undefined), UNANSWERED],
  ['no first group', ...fatca(undefined, [box(true)]), UNANSWERED],
  ['taxes abroad', ...fatca([question(false), box(true)], []), TAXED_ABROAD],
  ['an unanswered box', ...diligence([question(false), box()]), UNANSWERED],
  ['no group', ...diligence(undefined), UNANSWERED],
  ['a declined box', ...diligence([question(true), box(false)]), NOT_DILIGENT],
])('with %s, %s saves nothing', async (_, route, reply, told) => {
  const sent = await open(route, {[READ]: reply});
  await pressTwiceAndWait('Proceed');
  expect(sent(SAVE)).toEqual([]);
  expect(inFront()).toEqual({route, popup: told});
  await tap('Ok');
});

test.each<[string, StepRoute, Reply, string[], string]>([
  [
    'two groups',
    ...fatca(
      [question(false), box(false)],
      [question(true), box(false), {...box(true), consentType: 'note'}],
    ),
    ['FATCA_CRS_0', 'FATCA_CRS_1', 'FATCA_CUSTOMER_DECLARATION_0', 'FATCA_CUSTOMER_DECLARATION_1', 'note'],
    'DistributorAuthentication',
  ],
  [
    'one group',
    ...diligence([box(true), question(true)]),
    ['checkbox', 'DISTT_DUE_DILIGENCE_1'],
    'TrovikAuthentication',
  ],
  ['an empty group', ...diligence([]), [], 'TrovikAuthentication'],
])('with %s, %s saves once for each press, after a refusal the same', async (...row) => {
  const [, route, reply, types, next] = row;
  const sent = await open(route, {
    [READ]: reply,
    [SAVE]: jest.fn(() => ok()).mockReturnValueOnce(refuse('Busy.')),
  });
  await pressTwiceAndWait('Proceed');
  expect(inFront()).toEqual({route, popup: 'Busy.'});
  await tap('Ok');
  await pressTwiceAndWait('Proceed');
  expect([sent(SAVE).map(typesOf), shownRoute()]).toEqual([[types, types], next]);
});

test('"Ok" reads the group that was missing, and the other keeps its answers', async () => {
  const read = jest.fn(() => fatca([question()], [box()])[1]).mockReturnValueOnce(fatca([question()])[1]);
  const sent = await open('FatcaDeclaration', {[READ]: read});
  await pressEach('No', 'Proceed', 'Ok');
  await settle();
  for (const line of [
    'Applicant / Authorised Signatory Name- Meena Agarwal',
    'Date- 05/03/2026',
    'Place- New Delhi',
  ]) {
    screen.getByText(line);
  }
  await press('Box');
  await pressTwiceAndWait('Proceed');
  expect(sent(SAVE)[0].body.consents).toMatchObject([
    {consentValue: false, consentMode: 'Self-Declaration'},
    {consentValue: true, consentMode: 'Self-Declaration'},
  ]);
});

test.each<[string, Reply, string | undefined]>([
  ['no reply', badGateway, undefined],
  ['an expired session', unauthorized, SESSION_EXPIRED],
  ['no position', ok(), 'Invalid location received'],
])('after a save with %s the step stays, without the loader', async (what, reply, told) => {
  await open('DueDiligenceOfBC', {[READ]: diligence([])[1], [SAVE]: reply});
  if (what === 'no position') answer('device.position', {latitude: 51, longitude: 1});
  await pressTwiceAndWait('Proceed');
  expect(inFront()).toEqual({route: 'DueDiligenceOfBC', popup: told});
  if (told) await tap('Ok');
});

/** The simulated reader would report the consent as given, and so skip its save. */
async function reportFinger() {
  act(() => host.emit('sendRETInformation', {devicePid: fingerprint, consentGiven: false}));
  await settle();
}

test.each<[StepRoute, string, string, string[], string]>([
  ['DistributorAuthentication', 'DISTT_AUTHENTICATION', 'DST', [], 'DueDiligenceOfBC'],
  ['TrovikAuthentication', 'DISTT_TROVIK_AUA', 'PRM', ['Box'], 'Congratulations'],
])('%s files a finger under %s, as %s', async (route, group, auaType, stillToTick, next) => {
  const all = {...box(), consentDescription: 'Agree with all the above'};
  const sent = await open(route, {[READ]: groups({[group]: [question(true), box(), all]})});
  await press('Agree with all the above');
  for (const row of stillToTick) {
    await press('Fingerprint');
    expect(inFront()).toEqual({route, popup: 'Please check declaration first'});
    await tap('Ok');
    await press(row);
  }
  answer('NewRETBioMetric.getNewBioMetricDetectDeviceRet', undefined);
  await press('Fingerprint');
  await reportFinger();
  // The step is beneath the next one now, and takes no more fingers.
  await pass(4000);
  await reportFinger();

  expect(sent(SAVE).map(typesOf)).toEqual([['radioBtn', `${group}_1`, `${group}_2`]]);
  const appId = `DST${distributor}`;
  expect(sent(AUA)).toMatchObject([
    {
      query: {appId},
      headers: {'x-access-token': `distributor-${distributor}`},
      body: {
        appId,
        customerId: distributor,
        custType: 'DST',
        auaType,
        ver: '6.5.0',
        serviceCode: 2,
        channel: 'PAPP',
        langId: '001',
        feSessionId: expect.stringMatching(/^RET[A-Za-z0-9]{12}$/),
        biometricType: 'FMR,FIR',
        biometricData: expect.any(String),
      },
    },
  ]);
  expect(shownRoute()).toBe(next);
});
