import {act, screen} from '@testing-library/react-native';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply} from '~sandbox/bank/reply';
import {afterEkyc} from '~sandbox/roots/caStages';
import {INDIVIDUAL, inEdit, SOLE_PROPRIETOR} from '~sandbox/roots/scenes/currentAccountDetails';
import {choose, expectTexts, openDetailStep, proceed, refusal, tickAll} from '~sandbox/testing/caDetails';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront, isLoaderOn, type Shown, shownRoute} from '~sandbox/testing/shown';
import {pass, pressBack, pressTwice, settle, tap, type} from '~sandbox/testing/user';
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
  expect(sent(`/C${INDIVIDUAL}/details`)[0].body.data).toEqual({
    maritalStatus: 'Married',
    fatherOrHusbandName: 'Mohan Sharma',
    educationLevel: 'Graduate',
  });
  expect(sent(CONSENTS)[0].body.data.consents).toMatchObject([
    {consentType: 'Profile consent', consent: true},
  ]);
  expect(shownRoute()).toBe('BusinessDocument');
});

const savings = {accType: 'SBA', existingAccMobNumber: '9811122233'};
const wallet = {...savings, accType: 'FKY'};
const quotedNumber = '******2233';

type Ending = Pick<Shown, 'failure' | 'quotedNumber'>;

// What ends the step, and what ends its edit. Without an ending the screen stays, and shows the bank's text.
test.each<[string, code: string, data?: object, step?: Ending, edit?: Ending, description?: string]>([
  [
    'a savings account with a balance',
    '8024',
    savings,
    {failure: 'SBA', quotedNumber},
    {failure: 'SBA', quotedNumber},
  ],
  [
    'a wallet with rewards',
    '8025',
    wallet,
    {failure: 'WALLET_REWARD_LINKED', quotedNumber},
    {failure: 'WALLET_REWARD_LINKED', quotedNumber},
  ],
  ['linked products', '8028', undefined, {failure: 'LINKED_PROD'}, {failure: 'LINKED_PROD'}],
  ['a frozen wallet', '8219', wallet, {failure: 'Wallet_Frozen_Block', quotedNumber}],
  ['a savings account in an invalid state', '8057', savings, {failure: 'invalid_status_sba'}],
  ['a failed search for duplicates', '8215', savings, {failure: 'DDUP_Err'}, {failure: 'DDUP_Err'}],
  ['a technical fault', 'VTM_CUS_015', undefined, {failure: 'technicalIssue'}],
  ['two failed checks', '8033', undefined, {failure: 'DEDUPE'}, {failure: 'DEDUPE'}, 'NAME_MATCH DEDUPE'],
  ['one failed check', '8034', undefined, {failure: 'CRM_AWAIT'}, {failure: 'CRM_AWAIT'}, 'CRM_AWAIT'],
  [
    'a failed check beside an unknown one',
    '8087',
    undefined,
    {failure: 'BLACKLIST'},
    undefined,
    'CRM_AWAIT OTHER',
  ],
  ['failed checks without a name', '8086', undefined, {failure: '136'}],
  ['an unknown code', 'VTM_CUS_009'],
  ['a success without a customer id', '8010', {}],
])(
  'how the step and its edit end: %s',
  async (...[, code, data, ending, editEnding, description = 'Not now']) => {
    const replies = {[CREATE]: refusal(code, data, description)};
    const expectEnd = (step: string, failure?: Ending) => {
      expect(inFront()).toEqual(failure ? {route: 'FailureScreen', ...failure} : {route: step});
      if (!failure) expectTexts(description);
    };

    await openFilled(replies);
    await proceed();
    expectEnd('BasicDetails', ending);
    expect(store.getState().caCustomerId).toBe('');

    screen.unmount();
    await openDetailStep('EditBasicDetails', inEdit, replies);
    await proceed();
    expectEnd('EditBasicDetails', editEnding);
  },
);

test.each<[string, string, Reply, string, string?]>([
  ['a customer answered by a gateway', CREATE, {body: 'Bad gateway'}, GENERAL, '137'],
  ['no reply about the customer', CREATE, lost, GENERAL, '138'],
  ['a customer refused without a reason', CREATE, refusal('1'), GENERAL, '138'],
  ['no reply about the details', DETAILS, lost, GENERAL, '139'],
  [
    'details refused with a reason',
    DETAILS,
    refusal('8117', {}, 'The name is too long.'),
    'The name is too long.',
  ],
  ['refused consents', CONSENTS, refusal('1'), 'The consents could not be saved. Please try again.', '190'],
])('the step tells of %s, and can be sent again', async (...[, path, reply, message, code]) => {
  const replies = {[path]: reply};
  await openFilled(replies);
  await proceed();
  expectTexts(message);
  expect(screen.queryByText(/^Error Code/)?.props.children).toBe(code && `Error Code: ${code}`);

  delete replies[path];
  await proceed();
  expect(shownRoute()).toBe('BusinessDocument');
});

test.each([
  ['a savings account', APPLICANTS.withSavingsAccount, 'SBA', false, ['savings account']],
  ['a wallet', APPLICANTS.withWallet, 'LKY', false, ['wallet']],
  [
    'an account with sweep, rewards and a FASTag',
    APPLICANTS.withSweepAndFastag,
    'SBA',
    true,
    ['rewards account', 'sweep account'],
  ],
])(
  'a customer with %s goes on once the closure is agreed to',
  async (_, mobileNo, kind, hasFastag, asked) => {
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
    expect(shownRoute()).toBe('BusinessDocument');
  },
);

test('the app waits for running checks twice in all, however often the button is pressed', async () => {
  const {sent} = await openFilled({
    [CREATE]: inTurn(refusal('8016'), refusal('8089'), lost, refusal('8089')),
  });
  await proceed();
  await pass(9000);
  expectTexts(WAITING);
  expect(sent(CREATE)).toHaveLength(1);
  expect(isLoaderOn()).toBe(false);
  await pass(12000);
  expect(screen.queryByText(WAITING)).toBeNull();

  await proceed();

  expect({...inFront(), sent: sent(CREATE).length}).toEqual({
    route: 'FailureScreen',
    failure: 'Checks_Inprogress',
    sent: 4,
  });
});

test('checks that end in time let the step go on', async () => {
  await openFilled({}, APPLICANTS.withSlowBackgroundChecks);
  await proceed();
  await pass(10000);
  await settle();
  expect(shownRoute()).toBe('BusinessDocument');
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
  expect(store.getState().caCustomerId).toBe('');
  expect(inFront()).toEqual({route: 'Dashboard'});
});

test.each([
  ['a merchant', 'MER_ACTIVE', 'NO', true, []],
  ['a merchant with other details', 'MER_ACTIVE', 'YES', false, ['merchant profile']],
  ['somebody who is no merchant', 'MER_NEITHER_BLOCKED_NOR_ACTIVE', 'YES', false, []],
])(
  'what %s must agree to, also after a second e-KYC',
  async (_, merchantStatus, isMerDetailsMisMatched, isValid, asked) => {
    await open({[MERCHANT]: inTurn(lost, ok({merchantStatus, isMerDetailsMisMatched}))});
    expect(store.getState().caIsValidMerchant).toBe(isValid);
    expect(closures()).toEqual(asked);

    act(() => navigationRef.goBack());
    act(() => openRoute('BasicDetails', {fromScreen: 'BasicDetails'}));
    await settle();
    expect(closures()).toEqual(asked);
  },
);

test.each([
  ['an empty reply about the merchant', MERCHANT, ok(), 3, '199'],
  ['no reply about the merchant', MERCHANT, lost, 3, '200'],
  ['no lists', '/getBasicDetailsDropDownValues', lost, 1, ''],
])('the step can not open with %s', async (_, path, reply, times, failure) => {
  const {sent} = await open({[path]: reply});
  expect({...inFront(), sent: sent(path).length}).toEqual({route: 'FailureScreen', failure, sent: times});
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
  await tap('Ok');
  expect(shownRoute()).toBe('Dashboard');
});

test('lists that the edit lacks are asked for again once a choice is missing', async () => {
  const lists = ok({educationalLevels: ['Graduate'], maritalStatus: ['Single']});
  await openDetailStep('EditBasicDetails', inEdit, {'/getBasicDetailsDropDownValues': inTurn(lost, lists)});
  await choose('Marital status', 'Select');
  await proceed();
  await choose('Marital status', 'Single');
  await proceed();
  expect(shownRoute()).toBe('ReviewScreen');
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
  expect(shownRoute()).toBe('ReviewScreen');
  expect(store.getState().editReviewFlag).toBe(false);
});
