// The address of each scene, as it follows "/preview?".
import {tilloraStacks, trovikScenes} from './allScenes';
import {trovikRoutes} from './trovik';

const toAddresses = (names: string[], more?: {way: string}) =>
  names.map(name => ({name, address: String(new URLSearchParams({...more, open: name}))}));

const sampleForm = {name: 'SampleForm', address: 'root=kit'};

export function addressesByFeature(): Record<string, {name: string; address: string}[]> {
  const withScene = Object.values(trovikScenes).flatMap(Object.keys);
  return Object.fromEntries([
    ...Object.entries(trovikScenes).map(([feature, scenes]) => [feature, toAddresses(Object.keys(scenes))]),
    ...Object.entries(tilloraStacks).map(([feature, {ways, scenes}]) => [
      feature,
      toAddresses(Object.keys(scenes), {way: Object.keys(ways)[0]}),
    ]),
    ['others', [sampleForm, ...toAddresses(trovikRoutes().filter(name => !withScene.includes(name)))]],
  ]);
}
