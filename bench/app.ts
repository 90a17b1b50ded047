// The app on the simulated host, phone and bank, and what the benchmark does with it beside pressing its buttons.

import {host, installModules} from '../sandbox/host/host';
import {enterFlowOf} from '../sandbox/roots/trovik';
import {startVisit} from '../src/trovik/attendance/visit/startVisit';
import {initiateAPICall} from '../src/trovik/core/requests/initiateAPICall';
import type {OutletRow} from '../src/trovik/core/state/areas/outlets';
import {dispatch, store} from '../src/trovik/core/state/store';
import {changeOutletSection} from '../src/trovik/outlets/outletSection';

installModules();

// Only now: the app reads its settings while it loads.
require('../index');

Object.assign(globalThis, {
  showLogin: () => enterFlowOf('login'),
  request: initiateAPICall,
  showOutlets: (outletData: OutletRow[]) => changeOutletSection({outletData}),
  startVisit() {
    const data = {Mobile_No: '9000000101', latitude: 28.6139, longitude: 77.209};
    dispatch.fetchCheckInDetails({data});
    startVisit(data, {remarks: () => '', onOver: () => undefined});
  },
  /** The host tells where the agent is now. */
  move() {
    const before = store.getState().travelledDistance;
    host.emit('onBackgroundLocation', {latitude: 28.62, longitude: 77.209});
    if (store.getState().travelledDistance === before) throw new Error('The visit takes no notice');
  },
});
