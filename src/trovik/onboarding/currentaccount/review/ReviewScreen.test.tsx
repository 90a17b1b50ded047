import {act, screen} from '@testing-library/react-native';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {calls} from '~sandbox/host/answers';
import {openLastStep, passSeconds, stack} from '~sandbox/testing/openLastStep';
import {lost} from '~sandbox/testing/replies';
import {press, pressBack, pressTwice, settle} from '~sandbox/testing/user';
import {returnToReview} from '../common/details/afterEdit';

jest.useFakeTimers();

const BUSINESS = '/customers/business-profile';
const PROFILE = '/customers/addressProfile';
const VAULT = '/getAadhaarNumber';
const NOMINEE = '/customers/nominees';

async function expectIn(section: string, ...texts: (string | RegExp)[]) {
  await press(section);
  for (const text of texts) expect(screen.getAllByText(text)[0]).toBeVisible();
}

test("a sole proprietor's application is read back, one section at a time", async () => {
  const applicant = APPLICANTS.withGst;
  const state = {caOnbType: 'soleProp' as const, caBusinessDocument: [{docType: 'GST', docNumber: '07ABC'}]};
  const sent = await openLastStep('ReviewScreen', {applicant, state});

  await expectIn('Application Details', 'Anita Sharma', `+91${applicant}`);
  await expectIn('Documents Details', '********0124', '******234K');
  expect(screen.queryByText('Account Name')).toBeNull();
  await expectIn('Profile Details', '1988-04-12', '14, Janpath, Connaught Place', 'Mohan Sharma');
  await expectIn('Correspondence Address', 'Shop 7, 12, Janpath', 'Post office');
  await expectIn('Business Documents', 'GST', '07ABC', 'Document 2');
  await expectIn('Business Details', 'anita@sharmastores.example', 'Sharma Stores');
  await expectIn('Nomination Details', 'Rohan Sharma', '5/3/2019', 'Vikram Sharma');

  expect(sent(BUSINESS)).toMatchObject([
    {headers: {mobilenumber: `encrypted-${applicant}`, customerid: `C${applicant}`}},
  ]);
  const events = calls.flatMap(({args}) => /^A_CA_REVIEW_SCRN_[A-Z]+_(.+)/.exec(String(args[0]))?.[1] ?? []);
  const reads = ['BUSINS_PROF', 'BASIC_DET', 'AADHAAR_VAULT', 'NOMINEE', 'GUARDN'];
  expect(events).toEqual([...reads.map(read => `${read}_I`), ...reads.reverse().map(read => `${read}_E`)]);
});

test.each<[string, Replies, number, string, ...(string | RegExp)[]]>([
  ['a refusal', {[BUSINESS]: refuse('No')}, 5, 'Nomination Details', 'Rohan Sharma'],
  ['no first reply', {[BUSINESS]: lost}, 1, 'Nomination Details', 'Nominee not declared'],
  ['no reply of the vault', {[VAULT]: lost}, 3, 'Profile Details', 'Mohan Sharma'],
  [
    'a refusal of the vault',
    {[VAULT]: refuse('No')},
    5,
    'Documents Details',
    '************',
    '******234K',
    /Aadhaar.*\.$/,
  ],
  [
    'a profile without addresses',
    {[PROFILE]: ok({gender: 'F'})},
    5,
    'Correspondence Address',
    'Shop Address',
    'Edit',
  ],
  [
    'birth days in other forms',
    {
      [NOMINEE]: ok({nomineeName: 'Rohan', nomineeDob: '14-03-2019'}),
      [`${NOMINEE}/guardian`]: ok({guardianName: 'Vikram', guardianDob: 'in May'}),
    },
    5,
    'Nomination Details',
    '14/3/2019',
    'in May',
  ],
  ['a guardian without a nominee', {[NOMINEE]: ok({})}, 5, 'Nomination Details', 'Nominee not declared'],
])('after %s it shows what it has, and goes on', async (_, replies, asked, section, ...texts) => {
  const sent = await openLastStep('ReviewScreen', {replies});
  await expectIn(section, ...texts);
  expect(screen.queryByText('Business Documents')).toBeNull();

  await pressTwice('Proceed');
  await pressTwice('Back');
  await pressBack();
  await press('Proceed');
  expect({stack: stack(), sent: sent().length}).toEqual({stack: ['ReviewScreen', 'TncPage'], sent: asked});
});

const overNomineeStep = {prepare: () => act(() => openRoute('NomineeDetails'))};

test.each([
  ['Profile Details', 'EditBasicDetails'],
  ['Correspondence Address', 'EditCorrAddressDetails'],
  ['Business Details', 'EditBusinessDeatils'],
])(
  'the edit of %s replaces the review, and leads back to one that reads the application again',
  async (section, route) => {
    const sent = await openLastStep('ReviewScreen', overNomineeStep);
    await press(section);
    await pressTwice('Edit');
    await settle();
    expect(stack()).toEqual(['NomineeDetails', route]);
    expect(store.getState().editReviewFlag).toBe(true);

    act(returnToReview);
    await settle();
    expect(stack()).toEqual(['NomineeDetails', 'ReviewScreen']);
    expect(store.getState().editReviewFlag).toBe(false);
    expect(sent(BUSINESS)).toHaveLength(2);
  },
);

test('the nominee is edited in its own step', async () => {
  await openLastStep('ReviewScreen', overNomineeStep);
  await press('Nomination Details');
  await pressTwice('Edit');

  expect(stack()).toEqual(['NomineeDetails']);
  expect(store.getState().editReviewFlag).toBe(false);
});

test('a review that is closed while it reads asks for nothing more', async () => {
  const sent = await openLastStep('ReviewScreen', {replies: {[BUSINESS]: {...ok({}), delay: 2000}}});
  expect(stack()).toEqual(['ReviewScreen', 'loader']);
  act(() => navigationRef.goBack());
  await passSeconds(3);

  expect({stack: stack(), sent: sent('/ca_onb').length}).toEqual({stack: [], sent: 1});
});
