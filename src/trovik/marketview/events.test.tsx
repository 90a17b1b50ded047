// The map and the two lists share their controls, but each logs events of its own.
import {ok} from '~sandbox/bank/reply';
import {calls} from '~sandbox/host/answers';
import {openMap} from '~sandbox/testing/marketView';
import {tap} from '~sandbox/testing/user';

beforeEach(() => void jest.useFakeTimers());

const actors = [
  {natlId: '9100000001', name: 'A merchant', shopName: 'A shop', location: {lat: 28.62, lon: 77.21}},
];
const replies = {'/merchants/map': ok({actors}), '/merchants/list': ok({actors})};
const filterTwice = ['Filter', 'CANCEL', 'Filter', 'APPLY'];

test.each([
  {
    place: 'the map',
    first: [],
    presses: [...filterTwice, 'A merchant', 'Call A shop', 'Directions to A shop'],
    events: [
      'C_MARKETVIEW_MAP_INFILTER_BUTTON',
      'MER_C_FilterReset_MapOutlets_Btn',
      'C_MARKETVIEW_MAP_INFILTER_BUTTON',
      'C_MV_MAP_INSIDE_FILTER_APPLY_BUTTON',
      'MER_C_PhoneCall_MapOutlets_Image',
      'MER_C_Direction_MapOutlets_Image',
    ],
  },
  {
    place: 'the outlet list',
    first: [],
    presses: ['OUTLET LIST', ...filterTwice, 'A shop', 'Call A shop', 'Directions to A shop'],
    events: [
      'C_MARKETVIEW_MAP_OUTLETLIST_BUTTON',
      'V_MARKETVIEW_OUTLET_LIST',
      'C_MV_OUTLET_LIST_INFILTER_BUTTON',
      'C_MV_LIST_MAP_VIEW_CANCEL_BUTTON',
      'C_MV_OUTLET_LIST_INFILTER_BUTTON',
      'C_MV_LIST_INSIDE_FILTER_APPLY_BUTTON',
      'MER_C_PhoneCall_ListOutlets_Image',
      'MER_C_Direction_ListOutlets_Image',
    ],
  },
  {
    place: 'the village list',
    first: ['All Villages'],
    presses: ['VILLAGE LIST', ...filterTwice],
    events: [
      'C_MARKETVIEW_MAP_VILLAGELIST_BUTTON',
      'V_MARKETVIEW_VILLAGE_LIST',
      'C_MARKETVIEW_VILLAGE_LIST_INFILTER_BTN',
      'C_MV_LIST_INSIDE_FILTER_VL_CANCEL_BTN',
      'C_MARKETVIEW_VILLAGE_LIST_INFILTER_BTN',
      'C_MV_LIST_IN_FILTER_VL_APPLY_BUTTON',
    ],
  },
])('the events of $place', async ({first, presses, events}) => {
  await openMap(first, {replies});
  const before = calls.length;
  await tap(...presses);
  const logged = calls.slice(before).filter(({name}) => name === 'device.event');
  expect(logged.map(({args}) => args[0])).toEqual(events);
});
