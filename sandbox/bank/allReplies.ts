// The reply tables of all features.

import {attendance} from './replies/attendance';
import {billAgents} from './replies/billAgents';
import {billHistory} from './replies/billHistory';
import {billPayment} from './replies/billPayment';
import {common} from './replies/common';
import {currentAccount} from './replies/currentAccount';
import {currentAccountDetails} from './replies/currentAccountDetails';
import {currentAccountLastSteps} from './replies/currentAccountLastSteps';
import {devices} from './replies/devices';
import {distributor} from './replies/distributor';
import {home} from './replies/home';
import {marketView} from './replies/marketView';
import {outlets} from './replies/outlets';
import {pages} from './replies/pages';
import {promotion} from './replies/promotion';
import {rekyc} from './replies/rekyc';
import {retailer} from './replies/retailer';
import {selfService} from './replies/selfService';
import {signIn} from './replies/signIn';
import {signUp} from './replies/signUp';
import {team} from './replies/team';

/**
 * The tables stay nested under their feature and aren't merged, so two features may use the same
 * key without one replacing the other here. The shorthand makes each export's name its key:
 * renaming an import renames the key too. Walking the object meets `currentAccountLastSteps`
 * before `currentAccountDetails`, the reverse of the import order. Each entry is the feature's own
 * object, not a copy.
 */
export const allReplies = {
  attendance,
  billAgents,
  billHistory,
  billPayment,
  common,
  currentAccount,
  currentAccountLastSteps,
  currentAccountDetails,
  devices,
  distributor,
  home,
  marketView,
  outlets,
  pages,
  promotion,
  rekyc,
  retailer,
  selfService,
  signIn,
  signUp,
  team,
};
