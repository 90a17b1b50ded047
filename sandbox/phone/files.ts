/*
 * Gives 250,000 as the size by default, whatever the address.
 */
import {respond} from '../host/answers';

export const fileSize = async (uri: string): Promise<number> =>
  respond('device.fileSize', [uri], 250_000) as number;
