/*
 * Gives the usual answers of a phone that is online and not in airplane mode.
 */
import {respond} from '../host/answers';

export const isConnected = async (): Promise<boolean> => respond('device.network', [], true) as boolean;

export const isAirplaneMode = async (): Promise<boolean> =>
  respond('device.airplaneMode', [], false) as boolean;
