// The native modules of the simulated host, and what they answer unless told otherwise.

import {captures} from './modules/captures';
import {currentAccount} from './modules/currentAccount';
import {documents} from './modules/documents';
import {kestrova} from './modules/kestrova';
import {LOCATION_EVENT, location} from './modules/location';
import {merchantHost} from './modules/merchantHost';
import {merchantJourneys} from './modules/merchantJourneys';
import {retailerHost} from './modules/retailerHost';
import {simBinding} from './modules/simBinding';
import {speech} from './modules/speech';

/**
 * Uses the same constant that the location module emits with, so a listener that takes its event
 * name from here hears those positions.
 */
export const constants = {
  PromoterLocationManager: {JS_LOCATION_EVENT_NAME: LOCATION_EVENT},
};

/**
 * With equal keys the later spread wins. The signatures table is typed by these keys, so an
 * operation added here needs a signature there before it compiles.
 */
export const operations = {
  ...location,
  ...kestrova,
  ...simBinding,
  ...speech,
  ...merchantJourneys,
  ...captures,
  ...currentAccount,
  ...merchantHost,
  ...retailerHost,
  ...documents,
};
