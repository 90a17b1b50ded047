import {screen} from '@testing-library/react-native';
import {upToOffice} from '~sandbox/bank/distributors';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {openDistributorStep} from '~sandbox/testing/openDistributorStep';
import {badGateway, inTurn} from '~sandbox/testing/replies';
import {inFront, isLoaderOn, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressTwice, settle, type} from '~sandbox/testing/user';

jest.useFakeTimers({now: new Date(2025, 5, 15, 12)});

const ROUTE = 'distributorNomineeDetails';
const PIN = 'PIN Code';
const SAVE = '/save/nominee';

const open = (saved: object = {}, replies?: Replies, fromScreen?: string) =>
  openDistributorStep(ROUTE, {
    fromScreen,
    replies: {'/get/nominee': ok({nomineeData: {...upToOffice.nomineeData, ...saved}}), ...replies},
  });

const textOf = (label: string) => screen.getByLabelText(label).props.value;

async function proceed() {
  await pressTwice('Proceed');
  await settle();
}

test.each([
  ['the dashboard', 'DistributorOfficeLocation', undefined],
  ['the summary', 'Summary', 'Summary'],
])('from %s it saves what was loaded and corrected, and opens %s', async (_, route, fromScreen) => {
  const sent = await open({guardianName: 'Usha'}, {}, fromScreen);
  await type('Name', 'R. Agarwal#');
  await press('Relationship');
  await press('Brother');
  await proceed();
  expect(sent(SAVE).map(({body}) => body.nomineeData)).toEqual([
    {
      ...upToOffice.nomineeData,
      nomineeName: 'R. Agarwal',
      nomineeRel: 'Brother',
      guardianName: 'Usha',
      guardianDob: '',
    },
  ]);
  expect(shownRoute()).toBe(route);
});

const MINOR = 'Nominee should be equal or greater than 18 years';

test.each<[string, object, string | undefined, string | undefined]>([
  [
    'a saved nominee without a name is',
    {nomineeName: null, nomineeCity: ''},
    undefined,
    'Please enter nominee name',
  ],
  ['a saved PIN code of five digits is', {nomineePCode: 11000}, undefined, 'Please enter PIN Code'],
  ['a saved birth date that cannot be read is', {dob: '1980/11/09'}, undefined, 'Please enter nominee dob'],
  ['a saved nominee who is 18 tomorrow is', {dob: '16-06-2007'}, undefined, MINOR],
  ['a saved nominee who is 18 today is not', {dob: '15-06-2007'}, undefined, undefined],
  ['a picked birth date 18 years before tomorrow is', {}, '2007-06-16', MINOR],
  ['a picked birth date 18 years ago is not', {}, '2007-06-15', undefined],
])('%s refused', async (_, saved, picked, told) => {
  const sent = await open(saved);
  answer('device.datePicker', picked);
  await press('Date of birth');
  await proceed();
  if (told) screen.getByText(told);
  expect(sent(SAVE)).toHaveLength(told ? 0 : 1);
});

test.each([
  ['999999', 1],
  ['../a?b', 0],
])('the PIN code %s is removed from its field', async (pin, lookups) => {
  const sent = await open();
  await type(PIN, pin);
  await screen.findByText('Please enter valid PIN Code');
  expect({...inFront(), pin: textOf(PIN), lookups: sent(pin).length}).toEqual({
    route: ROUTE,
    pin: '',
    lookups,
  });
});

test('the city of a former PIN code is not filled in, and the save waits for the right one', async () => {
  const sent = await open(
    {},
    {
      '/pincodes/{pin}': ({at: {pin}}) => ({
        ...ok({city: `City ${pin}`, state: 'State'}),
        delay: pin === '400001' ? 900 : 500,
      }),
    },
  );
  await type(PIN, '400001');
  await type(PIN, '560001');
  await press('Proceed');
  await pass(2000);
  expect(sent(SAVE)[0].body.nomineeData).toMatchObject({nomineePCode: '560001', nomineeCity: 'City 560001'});
  expect(screen.getByLabelText('City', {includeHiddenElements: true}).props.value).toBe('City 560001');
});

test('a PIN code whose city the bank lacks is not saved without a city', async () => {
  const sent = await open({}, {'/pincodes/{pin}': {...ok({state: 'State'}), delay: 500}});
  await type(PIN, '400001');
  await press('Proceed');
  await pass(1000);
  screen.getByText('Please enter city');
  expect(sent(SAVE)).toEqual([]);
});

const mumbai = ok({city: 'Mumbai', state: 27});

test.each<[string, Replies[string], string[], saved: object | undefined, lookups: number]>([
  ['waited for', {...mumbai, delay: 500}, [], {nomineeCity: 'Mumbai', nomineeState: '27'}, 1],
  ['asked for again after a lost reply', inTurn(badGateway, mumbai), [], {nomineeCity: 'Mumbai'}, 2],
  ['typed after a lost reply', badGateway, ['Thane', 'MH'], {nomineeCity: 'Thane', nomineeState: 'MH'}, 1],
  ['missed after two lost replies', badGateway, [], undefined, 2],
])("a new PIN code's city and state are %s", async (_, reply, typed, saved, lookups) => {
  const sent = await open({}, {'/pincodes/{pin}': reply});
  await type(PIN, '400001');
  await settle();
  expect([PIN, 'City', 'State'].map(textOf)).toEqual(['400001', '', '']);
  for (const [index, text] of typed.entries()) await type(['City', 'State'][index], text);
  await proceed();
  await pass(500);
  expect([sent(SAVE)[0]?.body.nomineeData, sent('/400001').length]).toEqual([
    saved && expect.objectContaining({nomineePCode: '400001', ...saved}),
    lookups,
  ]);
  expect(!!screen.queryByText('Please enter city')).toBe(!saved);
});

test.each([
  [1, /^Session expired/],
  ['1', /^Session expired/],
  [2, 'Please enter valid PIN Code'],
])('a lookup with the code of an expired session and the status %j ends in: %s', async (status, told) => {
  await open({}, {'/pincodes/{pin}': refuse('', {status, code: '999998'})});
  await type(PIN, '400001');
  await screen.findByText(told);
  expect(!!inFront().popup).toBe(status !== 2);
});

test('stays covered until both loads have ended, also if the first is refused', async () => {
  await open({}, {'/get/static': refuse('Later.'), '/get/nominee': {...ok({}), delay: 2000}});
  expect(isLoaderOn()).toBe(true);
  await pass(2000);
  expect(inFront()).toEqual({route: ROUTE, popup: 'Later.'});
});
