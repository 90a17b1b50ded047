/*
 * Drives the search screen by typing and pressing against a sandbox bank, then checks the requests
 * sent, the rows shown and the store. Fake timers let the tests step over the typing pause, slow
 * replies and the pause between batches. The group on recent picks mostly calls their storage
 * directly and opens the screen only where the display matters.
 */
import {screen} from '@testing-library/react-native';
import {read, write} from '@/device/storage';
import {store} from '@/trovik/core/state/store';
import {MEMBERS} from '~sandbox/bank/numbers';
import {ok, type Replies} from '~sandbox/bank/reply';
import {HUB_HEAD, kpiFilterResponse} from '~sandbox/roots/scenes/team';
import {leaveScreen, openScreen} from '~sandbox/testing/openScreen';
import {lost} from '~sandbox/testing/replies';
import {layOut, rowCount} from '~sandbox/testing/scroll';
import {press, rest, type} from '~sandbox/testing/user';
import {getRecentSearches, saveRecentSearch} from './recentSearches';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const enter = (text: string) => type('Name or mobile number', text);

async function open(replies?: Replies) {
  const {requests} = await openScreen('KpiSearchScreen', {
    mobileNo: HUB_HEAD,
    state: {kpiFilterResponse},
    replies,
  });
  // Reads the requests at the time of the call, so it also sees later ones. Those without a search
  // key are dropped.
  return () => requests.flatMap(({body}) => body.searchKey ?? []);
}

test('searches after a pause in typing, shows ten more at a time, and opens the person picked', async () => {
  const searched = await open();
  // "ku" is too short, "kum" is replaced before its pause ends, and "ku-ma r" loses its hyphen and
  // space, so a single request for "kumar" remains.
  for (const text of ['ku', 'kum', 'ku-ma r']) await enter(text);
  await rest();
  expect(searched()).toEqual(['kumar']);
  expect(screen.getByText('Search Suggestions')).toBeOnTheScreen();
  expect(rowCount()).toBe(10);
  // Ten people fit on a usual phone.
  await layOut(813, 706);
  // Just longer than the pause of 2000 before the next batch, which makes 10 + 10 rows.
  await rest(2100);
  expect(rowCount()).toBe(20);

  await press(/^Amit Kumar -/);
  await rest();
  expect(store.getState().kpiFilterResponse).toMatchObject({
    kpiUserInfo: {userNo: MEMBERS.amit},
    screenType: 'KpiSearchResult',
  });
  expect(await getRecentSearches(HUB_HEAD)).toMatchObject([{userName: 'Amit Kumar'}]);
});

test('the answer that nobody matches stays until the text is cleared', async () => {
  await open();
  await enter('nobody');
  await screen.findByText('Please try another name or number');
  // Too short to start a search, so the earlier answer has to stay.
  await enter('n');
  expect(screen.getByText('No record found')).toBeOnTheScreen();
  expect(store.getState().showError).not.toMatchObject({flag: true});
  await press('Clear');
  expect(screen.queryByText('No record found')).toBeNull();
});

test('a search without an answer does not say that nobody matches', async () => {
  // Filled only after the first search, so that this one still gets the usual reply.
  const replies: Replies = {};
  await open(replies);
  await enter('nobody');
  await screen.findByText('No record found');
  replies['/childHierarchy'] = lost;
  await enter('meera');
  await rest();
  expect(screen.queryByText('No record found')).toBeNull();
});

// The columns are the change, the keys sent by the end, and the keys whose results are shown.
// "second" is expected in neither list, and typing "first" again must show the answer of the one
// request already sent.
test.each<[string, () => Promise<unknown>, string[], string[]]>([
  ['another text', () => enter('third'), ['first', 'third'], ['third']],
  ['the first text again', () => enter('first'), ['first'], ['first']],
  ['too short a text', () => enter('se'), ['first'], []],
  ['the clear icon', () => press('Clear'), ['first'], []],
  ['leaving', leaveScreen, ['first'], []],
])('while one search runs and one waits: %s', async (_, change, sent, shown) => {
  const searched = await open({
    '/childHierarchy': ({body}) => ({
      ...ok({hierarchyDetails: [{userName: `Found ${body.searchKey}`}]}),
      delay: 3000,
    }),
  });
  // Each rest outlasts the typing pause of 500, but the reply takes 3000, so "first" is still
  // unanswered when the change comes.
  for (const text of ['first', 'second']) await enter(text).then(() => rest(600));
  await change();
  // Long enough for the rest of the first reply and a whole second one.
  await rest(7000);
  expect(searched()).toEqual(sent);
  // The first child of the row's text is the person's name.
  expect(screen.queryAllByText(/^Found/).map(({props}) => props.children[0])).toEqual(
    shown.map(text => `Found ${text}`),
  );
  // Dropped searches mustn't leave the loader on.
  expect(store.getState().toggleLoader).toBe(false);
});

describe('recent picks', () => {
  // One-letter numbers joined together show the order as a single word.
  const numbersOf = async (user: string) =>
    (await getRecentSearches(user)).map(({userNo}) => userNo).join('');
  const pick = async (user: string, numbers: string) => {
    // Saved one at a time, because each save builds on the list that the one before wrote.
    for (const userNo of numbers) await saveRecentSearch(user, {userNo});
  };

  test('are the last ten, and a person picked again keeps their place', async () => {
    // Eleven people are picked, so "k" pushes out "a". The second "c" changes nothing.
    await pick('me', 'abcdefghijkc');
    expect(await numbersOf('me')).toBe('kjihgfedcb');
  });

  test("aren't shown to another user, whose first pick replaces them", async () => {
    await pick('me', 'ab');
    // Reading as another user gives nothing but leaves the picks in place, as the next line shows.
    expect(await numbersOf('you')).toBe('');
    expect(await numbersOf('me')).toBe('ba');
    await pick('you', 'a');
    expect([await numbersOf('you'), await numbersOf('me')]).toEqual(['a', '']);
  });

  test("count as the user's own if no owner was stored with them", async () => {
    await write('recentSearches', JSON.stringify([{userNo: '1', userName: 'Meera Nair'}]));
    await open();
    await screen.findByText('Recent Searches');
    expect(screen.getByText(/^Meera Nair/)).toBeOnTheScreen();
  });

  test('are left alone if they cannot be read', async () => {
    // Broken JSON makes the save fail before it writes, so the stored text stays as it was.
    await write('recentSearches', '[{');
    await pick('me', 'a');
    expect([await numbersOf('me'), await read('recentSearches')]).toEqual(['', '[{']);
  });
});
