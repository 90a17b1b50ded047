// Sound boxes: orders, scans and stock.
import {format} from 'date-fns/format';
import type {DeviceOrder, ListedDevice} from '@/trovik/devices/deviceRecords';
import {type Cases, ok, type Replies, refuse} from '../reply';
import {remember} from '../session';

/**
 * Answers the device calls from an inventory of orders and stock kept in the session. Scans and
 * status changes go through enterDevice, which moves a device to the top of the stock or takes it
 * out. The lists page through the same stock, so a change shows in the next one. Asking about a
 * serial number changes nothing; the save that follows does. The inventory figures by role are
 * fixed and don't follow the stock.
 */
const SERVICE = '/device-lifecycle-service/v1';

/**
 * held and returned are also the first numbers of the two runs that fill the stock, and
 * otherReturned is the second of its run. device and refused lie outside both runs, so the stock
 * doesn't know them at first.
 */
export const codes = {
  device: '861000000009001',
  refused: '861000000009002',
  held: '861000000000001',
  returned: '862000000000001',
  otherReturned: '862000000000002',
};

/**
 * Builds a label with one field a line, followed by the device numbers. Each has 15 digits: 8
 * fixed ones, the last 4 of the carton number, and 100 plus the index. CTN7001 with 12 devices
 * thus runs from 863000007001100 to 863000007001111. A count of 0 gives no numbers.
 */
export const cartonLabel = (cartonNo: string, count = 3) =>
  [
    `Carton No.: ${cartonNo}`,
    'Model : SB-4G',
    `QTY.: ${count}`,
    'Color: Blue',
    ...Array.from({length: count}, (_, index) => `86300000${cartonNo.slice(-4)}${100 + index}`),
  ].join('\r\n');

const NEARLY_FULL = 'CTN7002';
/**
 * Like NEARLY_FULL a key of alerts, but this one also keeps the scan handler from storing
 * anything.
 */
const FULL = 'CTN7003';

const read = (data: string) => ({status: true, data});
const device = (code: string, about: string): Cases[number] => [code, about, read(`${code}-SB4G`)];
const carton = (cartonNo: string, about: string): Cases[number] => [
  cartonNo,
  about,
  read(cartonLabel(cartonNo, 12)),
];

export const cases: Cases = [
  carton('CTN7001', 'scans a carton of 12'),
  carton(NEARLY_FULL, 'one that nearly fills the stock'),
  carton(FULL, 'one for which the stock has no room'),
  device(codes.device, 'scans a new device'),
  device(codes.refused, 'one that is refused'),
  device(codes.held, 'one that the agent holds already: only "OK"'),
  device(codes.returned, 'a returned one: "No" sends it for repair'),
  device(codes.otherReturned, 'another returned one'),
  ['no number', 'scans a carton label without a number', read(cartonLabel('', 0))],
  ['no code', 'the scanner ends without a code', {status: false}],
  ['back', 'the scanner is left by the back key', {status: false, backPressed: true}],
  ['00000002', 'a search that finds some'],
];

/**
 * Accepted and Rejected set acceptRejectFlag to false outright, because they are assigned over an
 * order that may still have it as true.
 */
const statuses = {
  open: {order_status: 'Delivered', color: '#075EE8', acceptRejectFlag: true},
  partial: {
    order_status: 'Partially received',
    color: '#916C2C',
    partiallyRecieved: true,
    acceptedCount: 8,
    rejectedCount: 0,
  },
  underWay: {order_status: 'In transit', color: '#696B6F'},
  Accepted: {order_status: 'Accepted', color: '#12853D', acceptRejectFlag: false},
  Rejected: {order_status: 'Rejected', color: '#B22020', acceptRejectFlag: false},
};

const names = ['Sound Box 4G', 'Sound Box', 'साउंड बॉक्स 4G, with display and spare charger'];

/**
 * Repeats a cycle of five: two open orders, then one partly received, one in transit and one
 * accepted. Each order gets its own copy of the fields, so changing it later leaves statuses
 * alone.
 */
export const sampleOrders = (count: number): DeviceOrder[] =>
  Array.from({length: count}, (_, index) => ({
    order_id: `ORD${5001 + index}`,
    device_name: names[index % names.length],
    inventory_count: 12,
    ...[statuses.open, statuses.open, statuses.partial, statuses.underWay, statuses.Accepted][index % 5],
  }));

type Stocked = ListedDevice & {deviceImei: string; skuCode: string};

/**
 * Numbers run on from first; 15 digits stay exact, as JavaScript's safe integers reach about
 * 9.007e15. Every third device, from index 0, is an SB-1. The day falls from 28 to 11 and starts
 * again, so it has two digits throughout.
 */
const stocked = (count: number, first: string, more: (index: number) => ListedDevice): Stocked[] =>
  Array.from({length: count}, (_, index) => ({
    deviceImei: String(Number(first) + index),
    skuCode: index % 3 ? 'SB-4G' : 'SB-1',
    acceptedDate: `${28 - (index % 18)}-11-2026`,
    ...more(index),
  }));

const reasons = [
  'Speaker does not work',
  'The shop has closed',
  'बैटरी चार्ज नहीं होती, and the display stays dark',
];

/**
 * Held devices come first, then 24 that came back. Of these, indexes 2, 6, 10, 14, 18 and 22 are
 * refurbished; 0 and 1 are returned, as the two returned codes need.
 */
const inventoryOf = remember('devices', () => ({
  orders: sampleOrders(45),
  stock: [
    ...stocked(130, codes.held, () => ({status: 'accepted'})),
    ...stocked(24, codes.returned, index => ({
      status: index % 4 === 2 ? 'refurbished' : 'returned',
      returnedReason: reasons[index % reasons.length],
    })),
  ],
}));

type Inventory = ReturnType<typeof inventoryOf>;

/** Enters a device into the stock, on top of the list, or removes it if it is rejected. */
function enterDevice(inventory: Inventory, deviceImei: string, status: string) {
  const known = inventory.stock.find(entry => entry.deviceImei === deviceImei);
  // Taking the old entry out first keeps a device from being listed twice when it is entered
  // again.
  inventory.stock = inventory.stock.filter(entry => entry !== known);
  if (status === 'Rejected') return;
  // The order of the fields matters: the default SKU gives way to a known device's own, while
  // today's date and the new status replace the old ones. A returned reason is carried along.
  inventory.stock.unshift({
    skuCode: 'SB-4G',
    ...known,
    deviceImei,
    acceptedDate: format(new Date(), 'dd-MM-yyyy'),
    status: ['Repair', 'Refurbished'].includes(status) ? 'refurbished' : 'accepted',
  });
}

/**
 * A status that isn't listed, such as Rejected, gives no message.
 */
const outcomes: Record<string, string | undefined> = {
  Accepted: 'has been added to your bucket',
  Refurbished: 'Sound Box 4G, has been sent for repair',
};

/**
 * Looked up by carton number and spread last in result, so the undefined outputMessage of a full
 * stock removes the text that says the carton was added.
 */
const alerts: Record<string, object | undefined> = {
  [NEARLY_FULL]: {
    thresholdAlert: 'THRESHOLD_ALERT',
    warningMessage: 'Your inventory is (b)90%(b) full. Deploy some devices before you accept more.',
  },
  [FULL]: {
    thresholdAlert: 'INVENTORY_FULL',
    outputMessage: undefined,
    warningMessage: 'Your inventory is (b)full(b). This box has not been added.',
    hideButton: 'true',
  },
};

const result = (status: string, deviceId: string, count: number) =>
  ok({deviceId, count, sku: 'SB-4G', outputMessage: outcomes[status], ...alerts[deviceId]});

/**
 * Pages count from 1. With 45 rows and a size of 20, page 3 is slice(40, 60), the last 5 rows, and
 * there are 3 pages. A page past the end has no rows; an empty list has 0 pages.
 */
const pageOf = <Row>(all: Row[], page: number, size: number) => ({
  rows: all.slice((page - 1) * size, page * size),
  totalPageCount: Math.ceil(all.length / size),
});

function listed(devices: Stocked[], tab: string, page: number, size: number) {
  // Both comparisons have to agree: the accepted tab shows accepted devices, and any other tab
  // shows the rest, refurbished ones included.
  const onTab = devices.filter(({status}) => (status === 'accepted') === (tab === 'accepted'));
  const {rows, totalPageCount} = pageOf(onTab, page, size);
  return ok({deviceImeiList: rows, totalPageCount, pageNo: String(page), highLevelUser: true});
}

const roles = [
  {role: 'Promoter', short: 'PR', people: 25},
  {role: 'Business Development Executive', short: 'BDE', people: 4},
  {role: 'Field Sales Executive', short: 'FSE', people: 1},
];
const holders = [
  'Ravi Kumar',
  'सुनीता शर्मा',
  'Venkata Subramanian Ramachandran Iyer',
  'Imran Khan',
  'Meera Nair',
];
/**
 * The fixed totals rest on this: 25, 4 and 1 people hold 150, 24 and 6 devices, the 180 of
 * totalDevicesCount. With the 130 of selfDevicesCount that makes 310, the sum of the three age
 * groups. A change here has to be carried over there.
 */
const EACH_HOLDS = 6;

export const devices: Replies = {
  [`${SERVICE}/orders/details`]: ({body: {page, pageSize}}, session) => {
    const {rows, totalPageCount} = pageOf(inventoryOf(session).orders, page, pageSize);
    return ok({orderList: rows, totalPageCount});
  },

  // ORD5004 is the fourth sample order, the first in transit, and has no delivery date.
  [`${SERVICE}/orders/id/{orderId}`]: ({at: {orderId}}) =>
    ok({
      dispatchDate: '14-12-2026',
      awbNumber: `7741${orderId.slice(-4)}20`,
      deliveryDate: orderId === 'ORD5004' ? '' : '18-12-2026',
      orderTrackingLink: 'Swiftway Couriers',
    }),

  [`${SERVICE}/devices/serial-no/details`]: ({body: {imeiNo, optionClicked}}, session) => {
    if (imeiNo === codes.refused) return refuse('This device is assigned to another agent.');
    const status = inventoryOf(session).stock.find(entry => entry.deviceImei === imeiNo)?.status;
    // The fields in more are spread last, so a caller can replace the usual request to confirm.
    const asked = (what: string, more?: object) =>
      ok({
        deviceId: imeiNo,
        deviceType: 'Sound Box 4G',
        simNo: '8991000012345678901',
        headerMessage: `(b)Sound Box 4G(b) ${what}`,
        subHeaderMessage: "Click on (b)'yes'(b) to confirm",
        ...more,
      });
    // Comes before the options, so a device that is held already gets this answer whatever was
    // clicked.
    if (status === 'accepted')
      return asked('is in your bucket already.', {subHeaderMessage: '', hideButton: 'true'});
    if (optionClicked === 'Repair') return asked('will be sent for repair.');
    // An option other than Repair, or a number that the stock doesn't know, leads to acceptance.
    // What remains is a returned or refurbished device without an option, which gets the question
    // below.
    if (optionClicked || !status) return asked('will be accepted and assigned to you.');
    return asked('was returned. Does it work?', {
      subHeaderMessage: "(b)'Yes'(b) adds it to your bucket, (b)'No'(b) sends it for repair",
      isReturned: true,
    });
  },

  [`${SERVICE}/superbox/scan`]: ({body: {orderId, superBoxId, status, deviceIdLists}}, session) => {
    const inventory = inventoryOf(session);
    // A full stock turns the carton away whole: neither the devices nor the order change, though
    // the reply still gives the count.
    if (superBoxId !== FULL) {
      // Each accepted device goes on top, so the last of the carton ends up first in the list.
      for (const {deviceId} of deviceIdLists) enterDevice(inventory, deviceId, status);
      const order = inventory.orders.find(({order_id}) => order_id === orderId);
      // An unknown order is passed over, but its devices have been entered by then.
      if (order) Object.assign(order, status === 'Rejected' ? statuses.Rejected : statuses.Accepted);
    }
    return result(status, superBoxId, deviceIdLists.length);
  },

  [`${SERVICE}/devices/save/deviceStatus`]: ({body: {status, deviceId}}, session) => {
    enterDevice(inventoryOf(session), deviceId, status);
    return result(status, deviceId, 1);
  },

  [`${SERVICE}/devices/my-devices`]: ({body: {pageNumber, pageSize}}, session) =>
    listed(inventoryOf(session).stock, 'accepted', pageNumber, pageSize),

  [`${SERVICE}/devices/return-devices`]: ({body: {pageNumber, pageSize}}, session) =>
    listed(inventoryOf(session).stock, 'returned', pageNumber, pageSize),

  [`${SERVICE}/devices/search`]: ({body: {searchKey, status, filterTypeList, pageNo, pageSize}}, session) => {
    // An empty filter list lets every value through.
    const lets = (filter: string[], value: string) => filter.length === 0 || filter.includes(value);
    // All three tests have to hold, and listed applies the tab afterwards. Accepted and returned
    // devices both count as Redeploy. In the starting stock, '00000002' finds 11 accepted devices:
    // those ending in 002 and in 020 to 029.
    const found = inventoryOf(session).stock.filter(
      entry =>
        entry.deviceImei.includes(searchKey) &&
        lets(filterTypeList.itemType, entry.skuCode) &&
        lets(filterTypeList.action, entry.status === 'refurbished' ? 'refurbished' : 'Redeploy'),
    );
    return listed(found, status, pageNo, pageSize);
  },

  [`${SERVICE}/devices/inventory/accepted`]: ok({
    user: {name: 'Asha Verma', designation: 'Team Leader', shortDesignation: 'TL'},
    selectedTab: 'Inventory Devices',
    deviceInventory: {
      totalDevicesCount: 180,
      selfDevicesCount: 130,
      viewedByUsers: roles.map(({role, people}) => ({role, deviceCount: people * EACH_HOLDS})),
      viewedByAgeing: [
        {age: '0-30 days', deviceCount: 220},
        {age: '31-60 days', deviceCount: 70},
        {age: 'More than 60 days', deviceCount: 20},
      ],
    },
  }),

  [`${SERVICE}/devices/inventory-details`]: ({body: {selectionTab, pageNumber, pageSize}}) => {
    // An unknown role counts 0 people and so gives an empty list with 0 pages.
    const {people = 0, short} = roles.find(({role}) => role === selectionTab) ?? {};
    // Five names serve up to 25 people, so the number after the name tells them apart: index 5 is
    // Ravi Kumar 6.
    const all = Array.from({length: people}, (_, index) => ({
      name: `${holders[index % holders.length]} ${index + 1}`,
      userType: short,
      devices: EACH_HOLDS,
    }));
    const {rows, totalPageCount} = pageOf(all, pageNumber, pageSize);
    return ok({selectedTabData: rows, pageSize, totalPageCount});
  },
};
