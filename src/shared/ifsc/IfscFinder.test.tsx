import {render, screen} from '@testing-library/react-native';
import {eventsLogged} from '~sandbox/testing/hostCalls';
import {pass, press, pressEach, settle, type} from '~sandbox/testing/user';
import {Button} from '../ui/Button';
import type {BankDirectory, DirectoryReply} from './bankDirectory';
import {IfscFinder} from './IfscFinder';

jest.useFakeTimers();

const accepted = (data: unknown) => ({meta: {status: 0}, data});

const lists: Record<string, unknown> = {
  '': [
    {name: 'Zed Bank', bankCode: 'Z/1'},
    {name: 'Ace Bank', bankCode: 'A'},
  ],
  states: {state: ['Goa', 'andaman', 'Assam'].map(stateName => ({stateName, stateCode: stateName[1]}))},
  districts: {district: ['South', 'North'].map((name, districtId) => ({name, districtId}))},
  branches: {branches: ['ZED1', 'ZED2'].map(ifsc => ({branchName: 'Market', ifsc}))},
};

type Odd = Record<string, () => Promise<DirectoryReply | undefined>>;

async function open(odd: Odd = {}, events?: BankDirectory['events']) {
  const get = jest.fn(async (path: string) => odd[path]?.() ?? accepted(lists[path.replace(/.*\//, '')]));
  const onDone = jest.fn();
  render(
    <IfscFinder
      directory={{get, events}}
      title="Find"
      ifscLabel="code"
      height={0.7}
      buttons={ifsc => <Button title="Done" onPress={() => onDone(ifsc)} />}
    />,
  );
  await settle();
  return {get, handed: () => press('Done').then(() => onDone.mock.lastCall[0])};
}

const offered = () => screen.queryAllByRole('radio').map(row => row.props.accessibilityLabel);

const toDistrict = ['bank name', 'Zed Bank', 'select state', 'Goa', 'select district'];

test('four choices lead to the IFSC, which differs for two branches with the same name', async () => {
  const named = (level: string) => ({before: `${level}?`, after: `${level}!`});
  const events = {bank: named('b'), state: named('s'), district: named('d'), branch: named('r')};
  const {get, handed} = await open({}, events);
  await press('bank name');
  expect(offered()).toEqual(['Zed Bank', 'Ace Bank']);
  await type('Search', 'none');
  screen.getByText('No Data Found');
  await type('Search', 'z');
  await pressEach('Zed Bank', 'select state');
  expect(offered()).toEqual(['Assam', 'Goa', 'andaman']);
  await pressEach('Goa', 'select district');
  expect(offered()).toEqual(['North', 'South']);
  await pressEach('South', 'select branch');
  await press('Market', 0);

  screen.getByText('code : ZED1');
  expect(await handed()).toBe('ZED1');
  expect(get.mock.lastCall).toEqual(['/Z%2F1/states/o/districts/0/branches']);
  const logged = eventsLogged();
  expect(logged.join('')).toBe('b?b!s?s!d?d!r?r!');
});

test.each([
  ['bank name', 'Ace Bank', 'Goa'],
  ['select state', 'Assam', 'South'],
  ['select district', 'North', 'Market'],
])('a new choice at "%s" clears the choices below it, and the IFSC', async (field, choice, forgotten) => {
  const {handed} = await open();
  await pressEach(...toDistrict, 'South', 'select branch', 'Market', field, choice);
  expect({
    choice: screen.queryByText(forgotten),
    code: screen.queryByText(/^code/),
    handed: await handed(),
  }).toEqual({choice: null, code: null, handed: ''});
});

test('branches of an earlier district that come late are never offered', async () => {
  await open({
    '/Z%2F1/states/o/districts/0/branches': () =>
      new Promise(resolve => setTimeout(resolve, 5000, accepted(lists.branches))),
    '/Z%2F1/states/o/districts/1/branches': () => new Promise(() => {}),
  });
  await pressEach(...toDistrict, 'South', 'select district', 'North', 'select branch');
  await pass(5000);
  expect(offered()).toEqual([]);
});

test.each<[string, Odd[string]]>([
  ['a refusal', async () => ({meta: {status: 1}, data: lists.districts})],
  ['a reply without its list', async () => accepted({})],
  ['a lost reply', () => Promise.reject(new Error('lost'))],
])('%s leaves the list empty, without the entries of the choice before', async (_, reply) => {
  await open({'/Z%2F1/states/s/districts': reply});
  await pressEach(...toDistrict, 'South', 'select state', 'Assam', 'select district');
  expect(offered()).toEqual([]);
  expect(screen.queryByText('No Data Found')).toBeNull();
});
