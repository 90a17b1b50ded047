/*
 * Drives the business-profile step and its later edit through their rendered screens, with the
 * sandbox bank giving the replies. A test opens a screen, fills it by the labels a customer reads
 * and presses on; then it checks the bodies sent, the store, the messages or the route. The tests
 * inside `describe` open the edit, which starts from a profile that is stored already, while the
 * others work on the step. Replies are given by path, so a test names just those that differ from
 * the bank's usual ones.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {addBusinessDocument} from '~sandbox/bank/currentAccount/businessDocuments';
import {ok, type Replies, type Reply} from '~sandbox/bank/reply';
import {afterProfile, INDIVIDUAL, inEdit, SOLE_PROPRIETOR} from '~sandbox/roots/scenes/currentAccountDetails';
import {choose, expectTexts, openDetailStep, proceed, refusal, tickAll} from '~sandbox/testing/caDetails';
import {textsUnder} from '~sandbox/testing/drawn';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront, shownRoute} from '~sandbox/testing/shown';
import {press, type} from '~sandbox/testing/user';

// The age test depends on today's date: someone born on 25-04-1988 is 38 on this day, and would
// pass 40 under a running clock.
jest.useFakeTimers({now: new Date('2026-06-01')});

const STATE = '/state/appId/{appId}';
const SAVE = 'POST /business-profile';
const LISTS = '/businessProfileValues';
const FIRM = 'Business Firm / Shop Name';
const YEARS = 'Number of years in business';
const INVALID = 'Please enter appropriate input for above field';

/**
 * `own` goes to the scene, so that a test can change what the applicant starts with, such as the
 * date of birth.
 */
const open = (mobileNo = INDIVIDUAL, replies?: Replies, own?: Parameters<typeof afterProfile>[1]) =>
  openDetailStep('BusinessDetails', afterProfile(mobileNo, own), replies);
const list = (name: string) => screen.getByRole('combobox', {name});
/**
 * The text field for "others" has the same label as its list and is drawn after it, so the last
 * match is the one to type in.
 */
const typeOther = (label: string, text: string) =>
  fireEvent.changeText(screen.getAllByLabelText(label).at(-1), text);

/** Returns the entries of a list, and leaves its field empty. */
async function entriesOf(name: string): Promise<string[]> {
  await press(name);
  // Radios named exactly Yes or No don't belong to the list and are left out. The first of the
  // rest is the blank entry, which is split off here.
  const [blank, ...entries] = screen.getAllByRole('radio', {name: /^(?!Yes$|No$)/});
  const labels = entries.map(entry => entry.props.accessibilityLabel);
  // Pressing the blank entry wipes an earlier choice too, so a test that needs a value in this
  // field has to choose again afterwards.
  fireEvent.press(blank);
  return labels;
}

/**
 * The turnover has to come before the income: without a turnover the incomes are disabled, and
 * choosing one empties the income. The firm and the nature of business are left to the caller.
 */
async function fillRest() {
  await choose('Annual turnover', '5 to 25 Lakh');
  await choose('Annual income', '1 to 5 Lakh');
  await choose('Net worth', 'Up to 10 Lakh');
  await choose('Occupation', 'business');
  await choose('Source of funds', 'savings');
  await choose('Transaction type', 'digital');
  await choose('Expected credits and debits in account', 'Up to 1 Lakh a month');
  await type(YEARS, '30');
  await choose('Office ownership', 'owned');
  await tickAll();
}

test("an individual's profile is checked as a whole, and saved as it was entered", async () => {
  const {sent} = await open();
  await proceed();
  // Nine lists and the number of years make ten. The firm and the consents have messages of their
  // own, and the typed nature isn't checked until "others" is chosen.
  expect(screen.getAllByText(INVALID)).toHaveLength(10);
  expectTexts('Please enter valid shop name.', 'Please confirm the details of your business.');
  expect(list('Annual income')).toBeDisabled();

  await type(FIRM, 'Ab Cde');
  await choose('Nature of business', 'others');
  await fillRest();
  // "others" satisfies the check of the list, but not the check of the text that belongs to it, so
  // this press sends nothing.
  await proceed();
  expectTexts(INVALID);
  typeOther('Nature of business', 'kites');
  await proceed();

  // A single body proves that the two earlier presses saved nothing. The typed text is joined to
  // its choice, "others" and "kites" giving "others,kites", and an empty e-mail is left out
  // altogether.
  expect(sent('/business-profile').map(({body}) => body.data)).toEqual([
    {
      firmName: 'Ab Cde',
      natureOfBusiness: 'others,kites',
      annualIncome: '1 to 5 Lakh',
      netWorth: 'Up to 10 Lakh',
      occupation: 'business',
      sourceOfFunds: 'savings',
      transactionType: 'digital',
      annualTurnover: '5 to 25 Lakh',
      expectedCreditAndDebit: 'Up to 1 Lakh a month',
      officeOwnership: 'owned',
      yearsInBusiness: '30',
    },
  ]);
  expect(shownRoute()).toBe('NomineeDetails');
});

test("a sole proprietor's name, e-mail and nature of business come from documents and photos", async () => {
  const customerDetail = {
    shopVerificationResponses: [{shopValidationStatus: true}],
    calculatedNOBs: [{nob: 'bakery'}],
  };
  const state = {documents: [], customer: {customerDetail}};
  addBusinessDocument(state, '1', 'GST');
  const {sent} = await open(SOLE_PROPRIETOR, {[STATE]: ok(state)});
  // One nature found in the photos leaves nothing to choose, so it is filled in and shown as plain
  // text instead of a list.
  expect(textsUnder('Nature of business')).toEqual(['bakery']);
  expect(screen.queryByRole('combobox', {name: 'Nature of business'})).toBeNull();
  await fillRest();
  await proceed();

  expect(sent('/business-profile')[0].body.data).toMatchObject({
    firmName: 'Sharma General Stores',
    emailId: 'accounts@sharmastores.example',
    natureOfBusiness: 'bakery',
  });
  // The natures on offer are stored beside the profile, because the edit starts its own list from
  // them.
  expect(store.getState().businessDetails?.natureOfBusinessList).toEqual(['bakery']);
});

test('after each choice of a risky business, one press shows only the warning', async () => {
  await open();
  await type(FIRM, 'Sharma Gold');
  await fillRest();
  // Going straight from one risky nature to another has to warn again, since each choice resets
  // the warning. The form is valid here, so the warning alone holds it back.
  for (const nature of ['jeweller', 'bullion dealer']) {
    await choose('Nature of business', nature);
    await proceed();
    expectTexts(
      'Please carefully check your selection and ensure you have selected correct nature of business.',
    );
  }
  expect(shownRoute()).toBe('BusinessDetails');
  // The nature hasn't changed since the last warning, so this second press saves.
  await proceed();
  expect(shownRoute()).toBe('NomineeDetails');
});

test('the turnover limits the incomes on offer, and "retired" is not offered before the age of 40', async () => {
  await open(INDIVIDUAL, {}, {caBiometricKUA: {dateOfBirth: '25-04-1988'}});
  await choose('Annual turnover', 'Up to 5 Lakh');
  // "Up to 5 Lakh" and "1 to 5 Lakh" both end at "5 lakh", so the incomes are cut after the second
  // one.
  expect(await entriesOf('Annual income')).toEqual(['Up to 1 Lakh', '1 to 5 Lakh']);
  await choose('Annual income', '1 to 5 Lakh');
  await choose('Annual turnover', '5 to 25 Lakh');
  // A new turnover empties the income even where the old one would still be within the limit, as
  // "1 to 5 Lakh" is within 25.
  expect(list('Annual income')).toHaveTextContent(/Select$/);
  expect(await entriesOf('Annual income')).toHaveLength(3);
  expect(await entriesOf('Occupation')).toEqual(['business', 'professional', 'agriculture']);
});

test('a turnover that matches no income offers them all', async () => {
  const lists = {annualTurnover: ['Up to 1 Lakh', 'No limit'], annualIncome: ['Up to 1 Lakh', 'More']};
  await open(INDIVIDUAL, {[LISTS]: ok(lists)});
  // This first choice cuts the incomes to one. The next can only bring back "More" if the offer is
  // worked out from the full list, not from the shortened one.
  await choose('Annual turnover', 'Up to 1 Lakh');
  await choose('Annual turnover', 'No limit');
  expect(await entriesOf('Annual income')).toEqual(lists.annualIncome);
});

test('if only one turnover is on offer, it is chosen and locked', async () => {
  await open(INDIVIDUAL, {
    [LISTS]: ok({
      annualTurnover: ['To 2 LAKH'],
      annualIncome: ['1 Lakh', '2 Lakh', '2 Crore'],
    }),
  });
  expect(textsUnder('Annual turnover')).toEqual(['To 2 LAKH']);
  expect(screen.queryByRole('combobox', {name: 'Annual turnover'})).toBeNull();
  // "To 2 LAKH" and "2 Lakh" both come down to "2 lakh", whatever their capitals. "2 Crore" has
  // the same amount but another unit, so it is cut off.
  expect(await entriesOf('Annual income')).toEqual(['1 Lakh', '2 Lakh']);
});

test('lists that have not come are asked for again, beside the errors; the natures from the photos stay', async () => {
  const customerDetail = {
    shopVerificationResponses: [{shopValidationStatus: true}],
    calculatedNOBs: [{nob: 'jeweller'}, {nob: 'tailor'}],
  };
  const {sent} = await open(SOLE_PROPRIETOR, {
    [STATE]: ok({documents: [], customer: {customerDetail}}),
    [LISTS]: inTurn(lost, ok({annualTurnover: ['Up to 5 Lakh', 'More']})),
  });
  await choose('Nature of business', 'jeweller');
  await proceed();
  // The nature is chosen, which leaves eight lists and the number of years. A sole proprietor's
  // firm isn't checked.
  expect(screen.getAllByText(INVALID)).toHaveLength(9);
  expect(screen.queryByText(/^Error Code/)).toBeNull();
  expect(await entriesOf('Annual turnover')).toEqual(['Up to 5 Lakh', 'More']);
  expect(await entriesOf('Nature of business')).toEqual(['jeweller', 'tailor']);

  // The turnovers have come by now, so another failed press doesn't ask for the lists a third
  // time.
  await proceed();
  expect(sent(LISTS)).toHaveLength(2);
});

test.each([
  ['without its documents', ok({}), '185'],
  ['that is refused', refusal('1'), '186'],
  ['that never comes', lost, '187'],
])('an application %s ends the opening', async (_, reply, failure) => {
  // Each of these replies ends the prefill before the lists are asked for, with a code that tells
  // the three cases apart.
  await open(INDIVIDUAL, {[STATE]: reply});
  expect(inFront()).toEqual({route: 'FailureScreen', failure});
});

test.each([
  ['profile', SAVE, '142'],
  ['consents', '/secured/consents', '191'],
])('without a reply about the %s a code is shown', async (_, path, code) => {
  // The consents are sent only after the profile is saved, so the second case gets past the
  // profile before it fails.
  await open(INDIVIDUAL, {[path]: lost});
  await type(FIRM, 'Sharma Stores');
  await choose('Nature of business', 'tailor');
  await fillRest();
  await proceed();
  expectTexts(`Error Code: ${code}`);
});

test('the step takes over what a later edit has saved, with the incomes for its turnover', async () => {
  const goBack = () => act(() => navigationRef.goBack());
  const {sent} = await open();
  await type(FIRM, 'Sharma Stores');
  await choose('Nature of business', 'tailor');
  await fillRest();
  await proceed();

  act(() => openRoute('EditBusinessDeatils'));
  await choose('Annual turnover', 'Up to 5 Lakh');
  await choose('Annual income', 'Up to 1 Lakh');
  await press('No');
  await proceed();
  goBack();
  await type(YEARS, '7');
  await proceed();
  goBack();
  await proceed();

  // The first body was sent before the edit and is skipped. The last two come from the step and
  // must repeat the edited turnover and income, with only the years typed since then.
  const [, edited, ...later] = sent('/business-profile').map(({body}) => body.data);
  expect(later).toEqual([
    {...edited, yearsInBusiness: '7'},
    {...edited, yearsInBusiness: '7'},
  ]);
  goBack();
  // The edit saved "Up to 5 Lakh", so the step has to offer the two incomes that fit it, not the
  // three of its own earlier choice.
  expect(await entriesOf('Annual income')).toEqual(['Up to 1 Lakh', '1 to 5 Lakh']);
});

describe('the edit', () => {
  const openEdit = (replies?: Replies) => openDetailStep('EditBusinessDeatils', inEdit, replies);

  test('keeps a nature of business that is not listed, offers all incomes, and returns to the review', async () => {
    const {sent} = await openEdit();
    expectTexts('others,kite maker');
    // The edit puts the full list of incomes on offer and cuts it only when the turnover changes,
    // so this income can be chosen beside the saved turnover.
    await choose('Annual income', '25 Lakh to 1 Crore');
    await proceed();

    // The list of natures stays in the store and isn't sent. Every other field has to arrive as it
    // was saved.
    const {natureOfBusinessList, ...saved} = {
      ...inEdit.state.businessDetails,
      annualIncome: '25 Lakh to 1 Crore',
    };
    expect(sent('/business-profile')[0].body.data).toEqual(saved);
    expect(store.getState().businessDetails).toEqual({...saved, natureOfBusinessList});
    expect(shownRoute()).toBe('ReviewScreen');
  });

  test('asks again for lists that have not come, once a choice is missing', async () => {
    await openEdit({[LISTS]: inTurn(lost, ok({annualTurnover: ['Up to 5 Lakh', 'More']}))});
    expect(await entriesOf('Annual turnover')).toEqual([]);
    // Reading the entries has emptied the turnover, so the form fails its check, and that failure
    // is what makes the edit ask again.
    await proceed();
    expect(await entriesOf('Annual turnover')).toEqual(['Up to 5 Lakh', 'More']);
  });

  // "Ab Cd" has two words but only four letters; "Ab Cde" in the first test just passes with five.
  // 31 is one above the most years allowed.
  test.each([
    ['a firm of one word', FIRM, 'Sharma', 'Please enter valid details'],
    ['a firm of four letters', FIRM, 'Ab Cd', 'Please enter valid details'],
    ['a firm with a sign', FIRM, 'Sharma & Sons', 'Please enter valid details'],
    ['more than 30 years', YEARS, '31', INVALID],
    ['years with a sign', YEARS, '1-', INVALID],
  ])('refuses %s', async (_, field, text, message) => {
    await openEdit();
    await type(field, text);
    await proceed();
    expectTexts(message);
  });

  // The first two refusals still count as saved, by their code or by having data, even an empty
  // object. They have no message, and that decides which route is expected.
  test.each<[string, Reply, string?]>([
    ['the code of a saved profile', refusal('8070')],
    ['data', refusal('1', {})],
    ['a reason', refusal('1', undefined, 'The firm is known already.'), 'The firm is known already.'],
    ['no reason', refusal('1'), 'We could not process your request. Please try again.'],
  ])('is saved, or says why not without a code, after a refusal with %s', async (...[, reply, message]) => {
    await openEdit({[SAVE]: reply});
    // A risky nature needs no second press here, because the edit doesn't stop for a warning.
    await choose('Nature of business', 'jeweller');
    await proceed();
    expect(shownRoute()).toBe(message ? 'EditBusinessDeatils' : 'ReviewScreen');
    if (message) expectTexts(message);
    expect(screen.queryByText(/^Error Code/)).toBeNull();
  });
});
