import {screen} from '@testing-library/react-native';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {openScreen} from '~sandbox/testing/openScreen';
import {popupText} from '~sandbox/testing/renewals';
import {press, pressBack, pressEach, pressTwice, rest, type} from '~sandbox/testing/user';

jest.useFakeTimers();
beforeEach(() => jest.setSystemTime(new Date(2024, 2, 15, 0, 5)));

const STAGES = '/list/Stages';
const TEN_DAYS = ['06-03-2024', '15-03-2024', ''];
const MONTH = ['14-02-2024', '15-03-2024', ''];

/** Gives a function that lists what was requested: from, to and number. */
async function open(replies?: Replies) {
  const {requests} = await openScreen('retonbrddetail', {replies});
  await rest();
  return () => requests.map(({body}) => Object.values(body));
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
    expect(popupText()).toBe(message);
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
  await type('Mobile number', '900000071');
  await press('Search');
  await expectRefusal('Enter valid mobile number');
  await type('Mobile number', '9000000716');
  await press('Search');
  await rest();
  screen.getByText('Anil Yadav');
  expect(asked()).toEqual([TEN_DAYS, ['03-03-2024', '15-03-2024', ''], ['', '', '9000000716']]);
});

test('what was chosen last during a running call is sent when that has ended', async () => {
  const asked = await open({
    [STAGES]: ({body}) => ({...ok({retailers: [{name: body.fromDate}]}), delay: 3000}),
  });
  await pressEach('Custom', 'Search', 'This Month');
  await rest(7000);
  screen.getByText(MONTH[0]);
  expect([asked(), popupText()]).toEqual([[TEN_DAYS, MONTH], undefined]);
});

test('after a failure the old list stays', async () => {
  const replies: Replies = {};
  await open(replies);
  replies[STAGES] = refuse('Busy');
  await press('This Month');
  await rest();
  expect([popupText(), screen.getAllByLabelText(/^Check status/).length]).toEqual(['Busy', 3]);
});

test.each([
  [[{key: 'Retailer Signup', status: 'ACTIVE', discripton: 'Why'}], 'Signed up', false],
  [[{key: 'Final Onboarding', status: 'Failed', discripton: 'Why'}], 'Not signed up', true],
  [[{key: 'Photo', status: 'Failed', discripton: 'Why'}], 'Not signed up', false],
  [[{key: 'Retailer Signup', status: 'REJECT', discripton: 'Why'}], 'Not signed up', true],
  [[null, {key: 'Photo', status: 'Reject', discripton: 'Why'}], 'Not signed up', false],
  [undefined, 'Not signed up', false],
])('stages %j: %s, reason shown: %s', async (state, hint, showsReason) => {
  await open({[STAGES]: ok({retailers: [{name: 'Asha', msisdn: '9000000700', state}]})});
  screen.getByHintText(hint);
  await press('Check status of Asha');
  screen.getByText('Asha ( 9000000700 )');
  expect(!!screen.queryByText('Why')).toBe(showsReason);
});
