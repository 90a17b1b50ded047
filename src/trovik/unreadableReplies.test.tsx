import {act, screen} from '@testing-library/react-native';
import {fetchRetailerDetails} from '@/trovik/common/outlet/retailers';
import {checkInAPIServiceHandler} from '@/trovik/common/visit/checkInConfig';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {OUTLETS} from '~sandbox/bank/numbers';
import type {Replies} from '~sandbox/bank/reply';
import {ok} from '~sandbox/bank/reply';
import {expectUnreadable} from '~sandbox/testing/network';
import {openScreen} from '~sandbox/testing/openScreen';

const spoiled = [null];

test.each<[string, Replies, () => Promise<unknown>]>([
  [
    'the outlets',
    {'/details/promoter/outlets': ok({outletList: spoiled})},
    async () => openRoute('MyOutlets'),
  ],
  [
    'the activities',
    {'/kpi/user-activity': ok({userActivityDetailsList: spoiled})},
    async () => openRoute('MyActivity'),
  ],
  [
    'the day log',
    {'/users/attendanceview': ok({attendance: spoiled})},
    async () => openRoute('ViewAttendance'),
  ],
  ['the form links', {'/loadcheckinconfig': ok({formIconList: 'none'})}, checkInAPIServiceHandler],
  [
    "a retailer's tasks",
    {'/retailer/details': ok({tasksToDo: spoiled})},
    () => fetchRetailerDetails({retailerMsisdn: OUTLETS.retailer}),
  ],
])('if %s in a reply cannot be read, the technical error is shown', async (_, spoiledReplies, ask) => {
  const replies = {};
  await openScreen('Dashboard', {replies});
  Object.assign(replies, spoiledReplies);
  expectUnreadable();
  act(() => void ask());
  await screen.findByText('Technical error, please try again later.');
  expect(store.getState().toggleLoader).toBe(false);
});
