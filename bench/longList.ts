// Measures a list that renders 10,000 rows from the state.

import {changeOutletSection} from '@/trovik/outlets/outletSection';
import {AGENTS} from '~sandbox/bank/numbers';
import type {Play} from './scene';
import type {Stage} from './stage';

export interface LongList {
  open: Play;
  /** Puts the rows into the state, or takes them out. */
  fill: (isFull: boolean) => void;
}

const ROW = 'Shop number';

export const shopNames = Array.from({length: 10_000}, (_, index) => `${ROW} ${index + 1}.`);

const outlets = shopNames.map((name, index) => ({id: String(index), name, outletType: 'RET'}));

/** The host reports the positions of this agent during a visit. */
const METRO_AGENT = AGENTS.atMetroStations;

export const outletList: LongList = {
  open: ({open}) => open('MyOutlets', {mobileNo: METRO_AGENT}),
  fill: isFull => changeOutletSection({outletData: isFull ? outlets : []}),
};

export async function openWithRows(stage: Stage, list: LongList) {
  await list.open(stage);
  list.fill(true);
  await stage.settle();
}

export const firstFrame =
  (list: LongList): Play =>
  async stage => {
    // Rows are rendered once before the measurement, so that loading their code doesn't count.
    await openWithRows(stage, list);
    list.fill(false);
    await stage.settle();
    await stage.measure(() => {
      list.fill(true);
      return stage.until(shopNames[0]);
    });
  };

export const scrollStep =
  (list: LongList): Play =>
  async stage => {
    await openWithRows(stage, list);
    await stage.measure(() => stage.scroll(ROW), 5);
    stage.count('rows', ROW);
  };
