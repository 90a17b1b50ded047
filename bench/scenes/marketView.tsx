import {outlets} from '~sandbox/bank/market/places';
import {ok} from '~sandbox/bank/reply';
import type {Play, Scenes} from '../scene';
import type {Stage} from '../stage';

function tellMap({emit, find, wait}: Stage, event: string, payload?: object) {
  emit(
    find('map', ({name}) => name === 'RNMapsMapView'),
    event,
    payload,
  );
  return wait(100);
}

/** With the nearest so many merchants. */
async function openMap(stage: Stage, count: number) {
  const {open, reply, press, settle} = stage;
  reply({'/merchants/map': ok({actors: outlets.MER().slice(0, count)})});
  await open('MapWithOutlets');
  await press('APPLY');
  await settle();
  // It draws no marker before.
  await tellMap(stage, 'topMapReady');
}

/** To and fro among the nearest hundred, so that as many markers are in view on both maps. */
const panStep =
  (count: number): Play =>
  async stage => {
    await openMap(stage, count);
    const pan = (turn: number) => {
      const region = {
        latitude: 28.6139,
        longitude: 77.209 + (turn % 2) * 0.004,
        latitudeDelta: 0.02,
        longitudeDelta: 0.015,
      };
      return tellMap(stage, 'topRegionChangeComplete', {region});
    };
    await pan(0);
    await stage.measure(pan, 9);
  };

const tick =
  (count: number): Play =>
  async stage => {
    await openMap(stage, count);
    await stage.press('Filter');
    await stage.settle();
    await stage.measure(() => stage.press('Active'), 9);
  };

export const scenes: Scenes = {
  'market view: a pan step among 10,000 outlets / among 100': {
    aim: 2,
    own: panStep(10_000),
    against: panStep(100),
  },
  'market view: a tick in the filters over 10,000 outlets / over none': {
    aim: 1.2,
    own: tick(10_000),
    against: tick(0),
  },
};
