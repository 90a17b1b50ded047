/*
 * Passes event names, screen views and the collection switch to the host, gives no default and
 * drops the answers.
 */
import {respond} from '../host/answers';

export async function logEvent(name: string): Promise<void> {
  await respond('device.event', [name]);
}

export async function logScreenView(name: string): Promise<void> {
  await respond('device.screenView', [name]);
}

export async function setCollection(on: boolean): Promise<void> {
  await respond('device.collection', [on]);
}
