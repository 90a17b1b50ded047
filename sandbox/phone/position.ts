import type {PositionOptions} from '@/device/position';
import {sleep} from '@/shared/sleep';
import {respond} from '../host/answers';

interface Position {
  latitude: number;
  longitude: number;
}

/** An answer may have an `age` in milliseconds: the phone then finds no new position, and this is its last one. */
export async function currentPosition(options: PositionOptions): Promise<Position> {
  const usual = {latitude: 28.6139, longitude: 77.209};
  const answer = await respond('device.position', [options], usual);
  const {age, ...position} = answer as Position & {age?: number};
  if (age === undefined || age < options.maximumAge) return position;
  await sleep(options.timeout);
  throw {code: 3};
}

export const switchOnLocation = async (interval: number): Promise<string> =>
  respond('device.locationServices', [interval], 'already-enabled') as string;
