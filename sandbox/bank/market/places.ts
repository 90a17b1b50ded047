// The outlets and villages around the place where the phone is by default. They are spread evenly along a spiral, the
// nearest first, so those within a radius are the beginning of the list.
import {getDestinationPoint} from '@/shared/distance';

const CENTRE = {latitude: 28.6139, longitude: 77.209};
/**
 * In degrees. Turning by this angle from one place to the next keeps the places from lining up in
 * rays.
 */
const GOLDEN_ANGLE = 137.508;

export const [GREEN, AMBER, RED] = ['#12853D', '#AD7305', '#D73737'];

export type Shape = 'dot' | 'star' | 'pin' | 'shop' | 'depot' | 'village';

/**
 * The '#' is cut off because it would start a fragment in the URL: '#12853D' becomes '12853D.svg'.
 */
export const icon = (shape: Shape, colour: string) =>
  `https://assets.vantor.example/market/${shape}/${colour.slice(1)}.svg`;

/**
 * Starts over at the end of the list, so index 7 of five shops is the one at index 2. The list
 * must not be empty.
 */
export const nth = <Entry>(entries: readonly Entry[], index: number) => entries[index % entries.length];

/** `nearest` is the first place's distance in metres. `turn` is its direction in degrees, different in each spiral. */
function spiral<Place>(count: number, nearest: number, turn: number, make: (index: number) => Place) {
  // The place at `index` lies at nearest * √(index + 1), so the number within a radius is (radius
  // / nearest)², rounded down. Merchants start at 250 m: a radius of 1000 gives 16, the last
  // exactly at 1000 m. A radius below `nearest` gives none, and without a radius `count` is the
  // limit.
  return (radius = Number.POSITIVE_INFINITY) =>
    Array.from({length: Math.min(count, Math.floor((radius / nearest) ** 2))}, (_, index) => {
      // The square root makes the enclosed area grow by the same amount with each place, which
      // keeps the density even.
      const distance = Math.round(nearest * Math.sqrt(index + 1));
      const {latitude: lat, longitude: lon} = getDestinationPoint(
        CENTRE,
        distance,
        turn + index * GOLDEN_ANGLE,
      );
      // These fields come after those of `make`, so they win if the names clash.
      return {...make(index), index, distance, location: {lat, lon}};
    });
}

/**
 * The order matters: `nth` deals the states out by index, and the filters take their priorities
 * from it.
 */
export const states = [
  {key: 'ACTIVE', description: 'Active', colour: GREEN},
  {key: 'DORMANT', description: 'No transaction in 30 days', colour: AMBER},
  {key: 'INACTIVE', description: 'Inactive', colour: RED},
];

const tasks = [
  {title: 'Collect KYC', createdBy: 'AUTO'},
  {title: 'Replace the QR standee at the counter', createdBy: 'MANUAL'},
  {title: 'Sound box demo', createdBy: 'MANUAL'},
];

const shops = [
  'Gupta Sweets',
  'शर्मा जनरल स्टोर एवं मोबाइल रिचार्ज केंद्र',
  'Shree Balaji Telecom, Electronics & Stationery',
  'Khan Mobile Point',
  'Lakshmi Kirana',
];

/**
 * The number of tasks runs 2, 3, 0, 1 and repeats, so outlets without any occur too. `codCustId`
 * depends on the index alone, so a merchant and a retailer at the same index share it.
 */
const anyOutlet = (index: number) => ({
  codCustId: String(500_000 + index),
  mappedMer: index % 2 ? null : 'Y',
  task: tasks.slice(0, (index + 2) % 4),
});

const addressOf = (index: number) => `Shop ${index + 1}, Janpath Lane, Connaught Place, New Delhi 110001`;

/**
 * For example, index 7 is 'Shree Balaji Telecom, Electronics & Stationery 8', 707 m away, dormant,
 * with three stars, one task and a last transaction date. Active merchants have null for that
 * date.
 */
const merchants = spiral(10_000, 250, 20, index => {
  const {key, colour} = nth(states, index);
  const name = `${nth(shops, index)} ${index + 1}`;
  return {
    ...anyOutlet(index),
    natlId: String(9_100_000_001 + index),
    name,
    shopName: name,
    shopAddress: addressOf(index),
    markerColour: colour,
    colourCode: [icon('dot', colour)],
    starCode: Array<string>(index % 4).fill(icon('star', AMBER)),
    lastTxnDate: key === 'ACTIVE' ? null : '14-Oct-2026',
  };
});

/**
 * Takes what is common to a type and returns the function that `spiral` calls for each index. The
 * first numbers of the types must lie further apart than their counts, or two outlets would share
 * a number.
 */
const agentOutlet = (names: string[], firstNumber: number, shape: Shape) => (index: number) => ({
  ...anyOutlet(index),
  outletNatlId: String(firstNumber + index),
  outletName: `${nth(names, index)} ${index + 1}`,
  outletAddress: addressOf(index),
  outletImageIcon: icon(shape, '#075EE8'),
  dotMarkerColor: nth(states, index).colour,
});

/** The outlets of each type, within a radius in metres. */
export const outlets = {
  MER: merchants,
  RET: spiral(
    2000,
    280,
    90,
    agentOutlet(['Verma Bank Mitra', 'जनसेवा केंद्र', 'Dutta Pay Point'], 9_200_000_001, 'shop'),
  ),
  DST: spiral(40, 900, 200, agentOutlet(['Mehta Agencies', 'Rathi & Sons'], 9_300_000_001, 'depot')),
};

/**
 * Coverage alternates every two villages and priority every three, so six in a row show each
 * combination. `aerialDistance` repeats the spiral's distance in kilometres with one decimal: 1.6
 * at index 1, where `distance` is 1556.
 */
export const villages = spiral(120, 1100, 300, index => {
  const priorityLevel = nth(['P1', 'Others', 'P2'], index);
  const coveredFlag = index % 2 === 1;
  return {
    lgdVillageCode: String(64_001 + index),
    locationInfo: {
      lgdVillageName: `${nth(['Rampur', 'किशनगढ़', 'Sultanpur Dabas Khurd'], index)} ${index + 1}`,
    },
    villageCoverage: {coveredFlag, bcCount: coveredFlag ? 3 : 0, activeBcAgents: coveredFlag ? 2 : 0},
    priorityVillageInfo: {priorityLevel},
    aerialDistance: Math.round(11 * Math.sqrt(index + 1)) / 10,
    markerColour: coveredFlag ? GREEN : RED,
    villageImageIcon: icon('village', priorityLevel === 'Others' ? '#87888A' : AMBER),
  };
});
