import type {PositionOptions} from '@/device/position';
import {respond} from '../host/answers';

interface Position {
  latitude: number;
  longitude: number;
}

export const currentPosition = async (options: PositionOptions): Promise<Position> =>
  respond('device.position', [options], {latitude: 28.6139, longitude: 77.209}) as Position;

export const switchOnLocation = async (interval: number): Promise<string> =>
  respond('device.locationServices', [interval], 'already-enabled') as string;
