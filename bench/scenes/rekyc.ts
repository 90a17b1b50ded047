/*
 * Compares the retailer tracker with the outlet list through the shared plays for long lists. The
 * tracker has its own way to open and to fill.
 */
import {dispatch} from '@/trovik/core/state/store';
import {firstFrame, type LongList, outletList, scrollStep, shopNames} from '../longList';
import type {Scenes} from '../scene';

/**
 * Built from the shared shop names, so the retailers are as many as those.
 */
const retailers = shopNames.map(name => ({name, state: [{key: 'Retailer Signup', status: 'ACTIVE'}]}));

const tracker: LongList = {
  open: ({open}) => open('retonbrddetail'),
  fill: isFull => dispatch.getRetOnbStatus(isFull ? retailers : []),
};

export const scenes: Scenes = {
  '10,000 retailers in the tracker: the first frame / the outlet list': {
    aim: 1.2,
    own: firstFrame(tracker),
    against: firstFrame(outletList),
  },

  '10,000 retailers in the tracker: a scroll step / the outlet list': {
    aim: 1.2,
    atMost: {rows: 70},
    own: scrollStep(tracker),
    against: scrollStep(outletList),
  },
};
