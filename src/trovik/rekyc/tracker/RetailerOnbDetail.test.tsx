import {screen} from '@testing-library/react-native';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {openScreen} from '~sandbox/testing/openScreen';
import {inFront} from '~sandbox/testing/shown';
import {press, pressBack, pressEach, pressTwice, rest, type} from '~sandbox/testing/user';

jest.useFakeTimers();
beforeEach(() => jest.setSystemTime(new Date(2024, 2, 15, 0, 5)));

const ROUTE = 'retonbrddetail';
const STAGES = '/list/Stages';
const TEN_DAYS = {fromDate: '06-03-2024', toDate: '15-03-2024', retailerNumber: ''};
const MONTH = {...TEN_DAYS, fromDate: '14-02-2024'};

/** Anil Yadav, whose application is older than the lists reach. */
const ONBOARDED_LONG_AGO = '9000000716';

/** Returns a function that lists what was requested. */
async function open(replies?: Replies) {
  const {requests} = await openScreen(ROUTE, {replies});
  await rest();
  return () => requests.map(({body}) => body);
}

test('the bank is asked only when the range changes', async () => {
  const asked = await open();
  for (const tab of ['Last 10 Days', 'This Month', 'This Month', 'Custom', 'This Month']) {
    await pressTwice(tab);
    await rest();
  }
  await press('Check status of Joseph Mathew');
  await pressBack();
  expect(asked()).toEqual([TEN_DAYS, MONTH, MONTH]);
});

test('a search needs valid dates or a complete number', async () => {
  const asked = await open();
  async function expectRefusal(message: string) {
    expect(inFront()).toEqual({route: ROUTE, popup: message});
    await press('Ok');
  }
  await pressEach('Custom', 'From', 'Day 16', 'Ok');
  await expectRefusal('Start date should be lesser than end date');
  await pressEach('To', 'Day 16', 'Ok');
  await expectRefusal('End date should not exceeds current date');
  await pressEach('From', 'Day 3', 'Ok');
  await pressTwice('Search');
  await rest();

  await press('Custom');
  await type('Mobile number', ONBOARDED_LONG_AGO.slice(0, 9));
  await press('Search');
  await expectRefusal('Enter valid mobile number');
  await type('Mobile number', ONBOARDED_LONG_AGO);
  await press('Search');
  await rest();
  screen.getByText('Anil Yadav');
  expect(asked()).toEqual([
    TEN_DAYS,
    {...TEN_DAYS, fromDate: '03-03-2024'},
    {fromDate: '', toDate: '', retailerNumber: ONBOARDED_LONG_AGO},
  ]);
});

test('what was chosen last during a running call is sent when that has ended', async () => {
  const asked = await open({
    [STAGES]: ({body}) => ({...ok({retailers: [{name: body.fromDate}]}), delay: 3000}),
  });
  await pressEach('Custom', 'Search', 'This Month');
  await rest(7000);
  screen.getByText(MONTH.fromDate);
  expect(asked()).toEqual([TEN_DAYS, MONTH]);
  expect(inFront()).toEqual({route: ROUTE});
});

test('after a failure the old list stays', async () => {
  const replies: Replies = {};
  await open(replies);
  replies[STAGES] = refuse('Busy');
  await press('This Month');
  await rest();
  const retailers = screen.getAllByLabelText(/^Check status/).length;
  expect({...inFront(), retailers}).toEqual({route: ROUTE, popup: 'Busy', retailers: 3});
});

test.each([
  ['signed up', [{key: 'Retailer Signup', status: 'ACTIVE', discripton: 'Why'}], 'Signed up', false],
  [
    'with a failed onboarding',
    [{key: 'Final Onboarding', status: 'Failed', discripton: 'Why'}],
    'Not signed up',
    true,
  ],
  ['with a failed photo', [{key: 'Photo', status: 'Failed', discripton: 'Why'}], 'Not signed up', false],
  [
    'with a rejected sign-up',
    [{key: 'Retailer Signup', status: 'REJECT', discripton: 'Why'}],
    'Not signed up',
    true,
  ],
  [
    'with a rejected photo, and an empty stage',
    [null, {key: 'Photo', status: 'Reject', discripton: 'Why'}],
    'Not signed up',
    false,
  ],
  ['without stages', undefined, 'Not signed up', false],
])('the list and the details of a retailer %s', async (...row) => {
  const [, state, hint, showsReason] = row;
  await open({[STAGES]: ok({retailers: [{name: 'Asha', msisdn: '9000000700', state}]})});
  screen.getByHintText(hint);
  await press('Check status of Asha');
  screen.getByText('Asha ( 9000000700 )');
  expect(!!screen.queryByText('Why')).toBe(showsReason);
});
