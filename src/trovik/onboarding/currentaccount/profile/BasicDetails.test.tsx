import {act, screen} from '@testing-library/react-native';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply} from '~sandbox/bank/reply';
import {afterEkyc} from '~sandbox/roots/caStages';
import {INDIVIDUAL, inEdit, SOLE_PROPRIETOR} from '~sandbox/roots/scenes/currentAccountDetails';
import {
  choose,
  expectTexts,
  openDetailStep,
  pressAndWait,
  proceed,
  refusal,
  shownStep,
  tickAll,
} from '~sandbox/testing/caDetails';
import {inTurn, lost} from '~sandbox/testing/replies';
import {pass, pressBack, pressTwice, settle, type} from '~sandbox/testing/user';
import {toFirstScreen} from '../common/steps/exits';

jest.useFakeTimers();

const CREATE = '/cust_writer/api/v4/secured/customers';
const DETAILS = `${CREATE}/{customerId}/details`;
const CONSENTS = '/v3/secured/consents';
const MERCHANT = '/custOnbDetails';
const GENERAL = 'Something went wrong. Please try again.';
const WAITING = 'Background checks in progress, kindly wait for a few seconds.';

const open = (replies?: Replies, mobileNo = SOLE_PROPRIETOR) =>
  openDetailStep('BasicDetails', afterEkyc(mobileNo), replies);

async function openFilled(replies?: Replies, mobileNo?: string) {
  const bank = await open(replies, mobileNo);
  await choose('Education qualification', 'Graduate');
  await choose('Marital status', 'Married');
  await tickAll();
  return bank;
}

const closures = () =>
  screen
    .getAllByRole('checkbox')
    .flatMap(box => /my (.*) is closed/.exec(box.props.accessibilityLabel)?.[1] ?? []);

test('all missing answers are shown at once; then the customer is created, once', async () => {
  const {sent} = await open({}, INDIVIDUAL);
  await type("Father's name", 'M h');
  await type("Father's name", 'M h4n');
  await proceed();
  expectTexts('Please enter a valid name', 'Please confirm your details.');
  await choose('Education qualification', 'Graduate');
  expectTexts('Please enter valid details');
  expect(sent(CREATE)).toEqual([]);

  await type("Father's name", 'Mohan Sharma');
  await choose('Marital status', 'Married');
  await tickAll();
  await pressTwice('Proceed');
  await pressBack();

  expect(sent(CREATE).map(({body}) => body.data)).toMatchObject([
    {fullName: 'Anita Sharma', dateOfBirth: '1988-04-12', addressLine2: '14,Janpath,Connaught Place'},
  ]);
  expect(sent('/C9000000501/details')[0].body.data).toEqual({
    maritalStatus: 'Married',
    fatherOrHusbandName: 'Mohan Sharma',
    educationLevel: 'Graduate',
  });
  expect(sent(CONSENTS)[0].body.data.consents).toMatchObject([
    {consentType: 'Profile consent', consent: true},
  ]);
  expect(shownStep()).toBe('BusinessDocument');
});

const savings = {accType: 'SBA', existingAccMobNumber: '9811122233'};
const wallet = {...savings, accType: 'FKY'};

test.each<[string, object | undefined, string, string, string?]>([
  // code, data, failure key of the step, failure key of the edit, description
  ['8024', savings, 'SBA ******2233', 'SBA ******2233'],
  ['8025', wallet, 'WALLET_REWARD_LINKED ******2233', 'WALLET_REWARD_LINKED ******2233'],
  ['8028', undefined, 'LINKED_PROD', 'LINKED_PROD'],
  ['8219', wallet, 'Wallet_Frozen_Block ******2233', ''],
  ['8057', savings, 'invalid_status_sba', ''],
  ['8215', savings, 'DDUP_Err', 'DDUP_Err'],
  ['VTM_CUS_015', undefined, 'technicalIssue', ''],
  ['8033', undefined, 'DEDUPE', 'DEDUPE', 'NAME_MATCH DEDUPE'],
  ['8034', undefined, 'CRM_AWAIT', 'CRM_AWAIT', 'CRM_AWAIT'],
  ['8087', undefined, 'BLACKLIST', '', 'CRM_AWAIT OTHER'],
  ['8086', undefined, '136', ''],
  ['VTM_CUS_009', undefined, '', ''],
  ['8010', {}, '', ''],
])(
  'the code %s with %j: the step ends on "%s", its edit on "%s"',
  async (...[code, data, key, editKey, description = 'Not now']) => {
    const replies = {[CREATE]: refusal(code, data, description)};
    const expectEnd = (step: string, failure: string) => {
      expect(shownStep()).toBe(failure ? `failure ${failure}` : step);
      if (!failure) expectTexts(description);
      expect(store.getState().toggleLoader).toBe(false);
    };

    await openFilled(replies);
    await proceed();
    expectEnd('BasicDetails', key);
    expect(store.getState().caCustomerId).toBe('');

    screen.unmount();
    await openDetailStep('EditBasicDetails', inEdit, replies);
    await proceed();
    expectEnd('EditBasicDetails', editKey);
  },
);

test.each<[string, Reply, string, string?]>([
  [CREATE, {body: 'Bad gateway'}, GENERAL, '137'],
  [CREATE, lost, GENERAL, '138'],
  [CREATE, refusal('1'), GENERAL, '138'],
  [DETAILS, lost, GENERAL, '139'],
  [DETAILS, refusal('8117', {}, 'The name is too long.'), 'The name is too long.'],
  [CONSENTS, refusal('1'), 'The consents could not be saved. Please try again.', '190'],
])('%s answered with %j shows "%s", and can be sent again', async (...[path, reply, message, code]) => {
  const replies = {[path]: reply};
  await openFilled(replies);
  await proceed();
  expectTexts(message);
  expect(screen.queryByText(/^Error Code/)?.props.children).toBe(code && `Error Code: ${code}`);

  delete replies[path];
  await proceed();
  expect(shownStep()).toBe('BusinessDocument');
});

test.each([
  [APPLICANTS.withSavingsAccount, 'SBA', false, ['savings account']],
  [APPLICANTS.withWallet, 'LKY', false, ['wallet']],
  [APPLICANTS.withSweepAndFastag, 'SBA', true, ['rewards account', 'sweep account']],
])(
  '%s holds an account (%s), and goes on once its closure is agreed to',
  async (mobileNo, kind, hasFastag, asked) => {
    const {sent} = await openFilled({}, mobileNo);
    expect(closures()).toEqual([]);
    await proceed();
    expect(closures()).toEqual(asked);
    await proceed();
    expect(sent('/details')).toEqual([]);

    await tickAll();
    await proceed();

    expect(sent(CREATE)).toHaveLength(1);
    expect(sent(CONSENTS)[0].body.data.consents).toHaveLength(asked.length + 1);
    expect(store.getState()).toMatchObject({existingAccountDetails: kind, isFastagLinked: hasFastag});
    expect(shownStep()).toBe('BusinessDocument');
  },
);

test('the app waits for running checks twice in all, however often the button is pressed', async () => {
  const {sent} = await openFilled({
    [CREATE]: inTurn(refusal('8016'), refusal('8089'), lost, refusal('8089')),
  });
  await proceed();
  await pass(9000);
  expectTexts(WAITING);
  expect([sent(CREATE).length, store.getState().toggleLoader]).toEqual([1, false]);
  await pass(12000);
  expect(screen.queryByText(WAITING)).toBeNull();

  await proceed();

  expect([sent(CREATE).length, shownStep()]).toEqual([4, 'failure Checks_Inprogress']);
});

test('checks that end in time let the step go on', async () => {
  await openFilled({}, APPLICANTS.withSlowBackgroundChecks);
  await proceed();
  await pass(10000);
  await settle();
  expect(shownStep()).toBe('BusinessDocument');
});

test.each([
  ['a late reply', {...ok({customerId: 'C1'}, {code: '8010'}), delay: 5000}],
  ['the wait for the checks', refusal('8089')],
])('%s does nothing once the step is gone', async (_, reply) => {
  const {session, sent} = await openFilled({[CREATE]: reply});
  await proceed();
  act(toFirstScreen);
  await pass(30000);

  expect(session.requests.filter(({method, path}) => method === 'POST' && path.includes('ca_onb'))).toEqual(
    sent(CREATE).slice(0, 1),
  );
  expect(store.getState()).toMatchObject({caCustomerId: '', toggleLoader: false});
  expect(shownStep()).toBe('Dashboard');
});

test.each([
  ['MER_ACTIVE', 'NO', true, []],
  ['MER_ACTIVE', 'YES', false, ['merchant profile']],
  ['MER_NEITHER_BLOCKED_NOR_ACTIVE', 'YES', false, []],
])(
  'a merchant that is %s, mismatched: %s, also after a second e-KYC',
  async (merchantStatus, isMerDetailsMisMatched, isValid, asked) => {
    await open({[MERCHANT]: inTurn(lost, ok({merchantStatus, isMerDetailsMisMatched}))});
    expect([store.getState().caIsValidMerchant, closures()]).toEqual([isValid, asked]);

    act(() => navigationRef.goBack());
    act(() => openRoute('BasicDetails', {fromScreen: 'BasicDetails'}));
    await settle();
    expect(closures()).toEqual(asked);
  },
);

test.each([
  [MERCHANT, ok(), 3, 'failure 199'],
  [MERCHANT, lost, 3, 'failure 200'],
  ['/getBasicDetailsDropDownValues', lost, 1, 'failure'],
])('without an answer to %s the step cannot open', async (path, reply, times, end) => {
  const {sent} = await open({[path]: reply});
  expect([sent(path).length, shownStep()]).toEqual([times, end]);
});

test('an edit whose consents were refused shows what it has saved when it is opened again', async () => {
  await openDetailStep('EditBasicDetails', inEdit, {[CONSENTS]: refusal('1')});
  await type("Father's name", 'Mohan Lal Sharma');
  await proceed();
  act(() => navigationRef.goBack());
  act(() => openRoute('EditBasicDetails'));
  expect(screen.getByLabelText("Father's name")).toHaveDisplayValue('Mohan Lal Sharma');
});

test('an incomplete e-KYC leads home', async () => {
  await open({}, APPLICANTS.withoutPinCode);
  await pressAndWait('Ok');
  expect(shownStep()).toBe('Dashboard');
});

test('lists that the edit lacks are asked for again once a choice is missing', async () => {
  const lists = ok({educationalLevels: ['Graduate'], maritalStatus: ['Single']});
  await openDetailStep('EditBasicDetails', inEdit, {'/getBasicDetailsDropDownValues': inTurn(lost, lists)});
  await choose('Marital status', 'Select');
  await proceed();
  await choose('Marital status', 'Single');
  await proceed();
  expect(shownStep()).toBe('ReviewScreen');
});

test('the edit saves what was answered before, also without its lists, and returns to the review', async () => {
  const {sent} = await openDetailStep('EditBasicDetails', inEdit, {'/getBasicDetailsDropDownValues': lost});
  expectTexts('Graduate', 'Married');
  await type("Father's name", 'Mohan Lal Sharma');
  await proceed();

  expect(sent('/details')[0].body.data).toMatchObject({
    fatherOrHusbandName: 'Mohan Lal Sharma',
    educationLevel: 'Graduate',
  });
  expect(sent(MERCHANT)).toEqual([]);
  expect([shownStep(), store.getState().editReviewFlag]).toEqual(['ReviewScreen', false]);
});
