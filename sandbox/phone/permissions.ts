/*
 * Asks for each name on its own; the results keep the names' order.
 */
import type {PermissionName} from '@/device/permissions';
import {respond} from '../host/answers';

export const askPermission = (...names: PermissionName[]): Promise<boolean[]> =>
  Promise.all(names.map(async name => respond('device.permission', [name], true) as boolean));
