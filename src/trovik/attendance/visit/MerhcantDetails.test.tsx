import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {AppTrovik} from '@/trovik/AppTrovik';
import {stopVisitTimer} from '@/trovik/common/visit/visitTimer';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import type {CheckInConfig} from '@/trovik/core/state/areas/home';
import type {VisitedOutlet} from '@/trovik/core/state/areas/visits';
import {dispatch, store} from '@/trovik/core/state/store';
import {AGENTS, OUTLETS} from '~sandbox/bank/numbers';
import {ok, type Replies} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {host} from '~sandbox/host/host';
import {openScreen} from '~sandbox/testing/openScreen';
import {shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressEach, pressTwice, settle, touch} from '~sandbox/testing/user';

afterEach(stopVisitTimer);

const RETAILER = '/task-management/v1/retailer/details';
const noTasks: Replies = {[RETAILER]: ok({})};
const agents = {
  RET: AGENTS.teamLead,
  RNM: AGENTS.ofRetailersAndMerchants,
  TVK: AGENTS.atMetroStations,
  MER: AGENTS.ofMerchants,
};

interface Visit {
  category?: keyof typeof agents;
  demanded?: CheckInConfig['imageConfig'];
  replies?: Replies;
  checkIn?: VisitedOutlet;
}

async function open({category = 'RET', demanded, replies, checkIn}: Visit = {}) {
  const data = {Mobile_No: OUTLETS.retailer, retailerName: 'Gupta Sweets'};
  const {requests} = await openScreen('MerchantDetails', {
    mobileNo: agents[category],
    params: {merchantDetails: {data}},
    state: {checkInDetails: checkIn && {data: {...data, ...checkIn}}},
    replies: {'/loadcheckinconfig': ok({checkInConfig: {imageConfig: demanded}}), ...replies},
  });
  await screen.findByText(/Gupta Sweets/);
  await waitFor(() => expect(store.getState().toggleLoader).toBe(false));
  /** The bodies of the requests that the agent's steps sent. */
  return () => requests.filter(({path}) => !/\.svg$|retailer.details$/.test(path)).map(({body}) => body);
}

// Found by text, since a search by role takes long in such a large screen.
const mark = 'all images are mandatory';

test('leads through tasks, photos and remarks to the check-out', async () => {
  const asked = await open({demanded: {compliance: true, shopBranding: true}});
  await screen.findByRole('tab', {name: 'tasks to do'});
  await press('Next');
  await press('Next');
  expect(screen.getAllByText(mark)).toHaveLength(1);

  await press('Photo: Compliance Poster');
  await screen.findByLabelText('Remove photo: Compliance Poster');
  expect(screen.queryByText(mark)).toBeNull();
  expect(String(asked().at(-1).outletNo)).toBe(OUTLETS.retailer);
  await press('other details');
  fireEvent.changeText(screen.getByLabelText('Remarks'), 'Poster hung');
  await press('Check Out');
  expect(screen.queryByText('Confirm check-out')).toBeNull();

  await press('add photos');
  screen.getByText(mark);
  await press('Photo: Outside');
  await screen.findByText('Add Inside Image First');
  await press('Ok');
  await press('Photo: Inside');
  await screen.findByLabelText('Remove photo: Inside');
  await press('Photo: Outside');
  await screen.findByLabelText('Remove photo: Outside');
  expect(Object.keys(asked().at(-1))).toEqual(['outletNo', 'file', 'file2', 'type']);

  await press('Next');
  screen.getByDisplayValue('Poster hung');
  await press('Check Out');
  await press('NO');
  await press('Check Out');
  await press('YES, I HAVE FILLED');
  await screen.findByText('Great work!');
  expect(asked().at(-1)).toEqual({outletNo: OUTLETS.retailer, remarks: 'Poster hung'});
  await press('Ok');
  await waitFor(() => expect(shownRoute()).toBe('Dashboard'));
});

test('another check-out of a visit that is over shows the message again and sends nothing', async () => {
  const asked = await open({replies: noTasks});
  await press('Next');
  for (const name of ['Check Out', 'YES, I HAVE FILLED']) await press(name);
  await screen.findByText('Great work!');
  const {length} = asked();
  // The sheet is dragged down, or left with the phone's back key.
  fireEvent(screen.getByText('Great work!'), 'requestClose');
  expect(screen.queryByText('Great work!')).toBeNull();
  for (const name of ['Check Out', 'YES, I HAVE FILLED']) await press(name);
  await screen.findByText('Great work!');
  expect(asked()).toHaveLength(length);
});

test('a second tap on "Check Out" ends no visit, even if the confirmation has come up there', async () => {
  const asked = await open({replies: noTasks});
  await press('Next');
  await touch('Check Out', 400);
  await touch('YES, I HAVE FILLED', 400);
  await settle();
  screen.getByText('Confirm check-out');
  expect(asked()).toEqual([]);
});

test('a visit that the home could not close loads the forms itself', async () => {
  const merchantDetails = {data: {Mobile_No: OUTLETS.retailer}};
  await openScreen('MerchantDetails', {
    params: {merchantDetails},
    mobileNo: agents.MER,
    state: {checkinConfigData: null, checkinFormData: []},
  });
  await screen.findByText('Outlet survey');
});

test('photos are removed by their id, and a cancelled photo changes nothing', async () => {
  const asked = await open({replies: noTasks});
  answer('device.camera', null);
  await press('Photo: Market Activity');
  answer('device.camera', {uri: 'data:image/png;base64,AAAA'});
  await press('Photo: Market Activity');
  await pressTwice('Remove photo: Market Activity');
  await waitFor(() => expect(screen.queryAllByLabelText('Remove photo: Market Activity').length).toBe(0));
  expect(asked()).toEqual([
    expect.objectContaining({type: 'Marketing'}),
    {type: 'Branding', fileId: 'document-Marketing'},
  ]);
});

test('of two photos pressed at once one is taken, and the other can be taken next', async () => {
  await open({replies: noTasks});
  await pressEach('Photo: Compliance Poster', 'Photo: Inside');
  await screen.findByLabelText('Remove photo: Compliance Poster');
  await press('Photo: Inside');
  await screen.findByLabelText('Remove photo: Inside');
});

test('back leads through the steps, then to the screen before', async () => {
  await open();
  await press('other details');
  for (const step of ['add photos', 'tasks to do']) {
    act(() => host.emit('hardwareBackPress'));
    await screen.findByRole('tab', {name: step, selected: true});
  }
  act(() => host.emit('hardwareBackPress'));
  await waitFor(() => expect(shownRoute()).toBe('Dashboard'));
});

test.each<[keyof typeof agents, text: RegExp, summary: number]>([
  ['TVK', /^Check-In successful at Gupta Sweets metro station\.$/, 0],
  ['MER', /^Check-In successful at {2}Gupta Sweets$/, 1],
])('an agent of category %s has one page', async (category, text, summary) => {
  const asked = await open({category, checkIn: {isOutletSummeryEnabled: true}});
  await screen.findByText(text, {normalizer: shown => shown});
  expect(screen.queryAllByText('Outlet Business Summary')).toHaveLength(summary);
  const remarks = screen.getByLabelText('Remarks');
  fireEvent.changeText(remarks, 'x'.repeat(200));
  screen.getByText('word limit reached');
  await press('Check Out');
  await screen.findByText('Check out completed successfully');
  expect(asked().at(-1).remarks).toHaveLength(200);
  await press('Ok');
  await waitFor(() => expect(shownRoute()).toBe('Dashboard'));
});

test("the outlet's figures open over the visit", async () => {
  await open({category: 'MER', checkIn: {isOutletSummeryEnabled: true}});
  await press('Outlet Business Summary');
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'outletbusinesssummary'}));
});

test('only the screen in front tells of an automatic check-out', async () => {
  await open({category: 'RNM', replies: noTasks});
  await press('Photo guidelines');
  await screen.findByText('Generic guidelines');
  act(() => dispatch.displaySuccessMessage(true));
  expect(screen.getAllByText('Check out completed successfully')).toHaveLength(1);
  await press('Ok');
  await waitFor(() => expect(shownRoute()).toBe('Dashboard'));
});

test.each([
  ['while the day is being started', 300],
  ['once it is', 0],
])('the open visit tells of no check-out after the host has closed the app %s', async (_, delay) => {
  await open({category: 'MER', replies: {'/attendance-upload': {...ok({}), delay}}});
  act(() => openRoute('MarkAttendance'));
  for (const name of ['Capture', 'Proceed', 'Submit']) await press(name);
  if (!delay) await screen.findByText('Your have started your day');
  screen.unmount();
  await pass(delay);
  render(<AppTrovik />);
  await screen.findByText(/^Hello/);
  act(() => openRoute('MerchantDetails', {merchantDetails: {data: {Mobile_No: OUTLETS.retailer}}}));
  await screen.findByText(/^Check-In successful/);
  expect(screen.queryByText('Check out completed successfully')).toBeNull();
});
