import {outlets} from '~sandbox/bank/market/places';
import {ok} from '~sandbox/bank/reply';
import type {Play, Scenes} from '../scene';
import type {Stage} from '../stage';

function sendToMap({emit, find, wait}: Stage, event: string, payload?: object) {
  emit(
    find('map', ({name}) => name === 'RNMapsMapView'),
    event,
    payload,
  );
  return wait(100);
}

/** Opens the map with the `count` nearest merchants. */
async function openMap(stage: Stage, count: number) {
  const {open, reply, press, settle} = stage;
  reply({'/merchants/map': ok({actors: outlets.MER().slice(0, count)})});
  await open('MapWithOutlets');
  await press('APPLY');
  await settle();
  // The map renders no marker before this event.
  await sendToMap(stage, 'topMapReady');
}

/** Moves the map to and fro among the nearest hundred merchants, so that both maps show equally many markers. */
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
      return sendToMap(stage, 'topRegionChangeComplete', {region});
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
