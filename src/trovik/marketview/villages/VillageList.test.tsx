import {screen} from '@testing-library/react-native';
import {ok, type Replies} from '~sandbox/bank/reply';
import {openedLinks} from '~sandbox/testing/hostCalls';
import {openMap} from '~sandbox/testing/marketView';
import {sentTo} from '~sandbox/testing/requests';
import {inFront} from '~sandbox/testing/shown';
import {pass, tap} from '~sandbox/testing/user';

beforeEach(() => void jest.useFakeTimers());

async function openList(replies: Replies = {}) {
  replies['/map'] = ok({});
  const bank = await openMap(['All Villages', '5 km'], {replies});
  await tap('VILLAGE LIST');
  return bank;
}

test("the first request has the map's choices, and later choices count from the next request on", async () => {
  const bank = await openList();
  await tap(/^Select Villages/, 'All Villages', 'Filter', '2 km', 'Covered', 'CANCEL', 'Page 2');
  const choices = {villageSelection: 'ALL', radius: 2000, marketViewVillageFilters: 'COVERED'};
  expect(sentTo(bank, '/village/list').map(({body}) => body)).toMatchObject([
    {pageNumber: 1, villageSelection: 'ALL', radius: 5000, marketViewVillageFilters: 'BOTH'},
    {pageNumber: 2, ...choices},
    // The smaller radius has no second page.
    {pageNumber: 1, ...choices},
  ]);
  screen.getByText('COVERED');
});

test('a late page of the former choice is ignored', async () => {
  const replies: Replies = {};
  await openList(replies);
  replies['/village/list'] = {...ok({marketViewVillageData: [{lgdVillageCode: '1'}]}), delay: 5000};
  await tap('Page 2');
  delete replies['/village/list'];
  await tap(/^Select Villages/, 'P1/P2 Villages');
  await pass(6000);
  screen.getByText('Rampur 1');
});

test('a village without data shows empty values and opens no directions', async () => {
  await openList({'/village/list': ok({marketViewVillageData: [{}]})});
  await tap('Directions');
  screen.getByText('UNCOVERED');
  expect(openedLinks()).toEqual([]);
});

test('a reply without villages says so', async () => {
  await openList({'/village/list': ok()});
  expect(inFront()).toEqual({route: 'VillageList', popup: 'No records found'});
});
