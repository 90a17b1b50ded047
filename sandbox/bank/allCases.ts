// The cases of all features, under the headings that the preview gives them.

import {cases as attendance} from './replies/attendance';
import {cases as billAgents} from './replies/billAgents';
import {cases as billHistory} from './replies/billHistory';
import {cases as billPayment} from './replies/billPayment';
import {cases as currentAccount} from './replies/currentAccount';
import {cases as currentAccountDetails} from './replies/currentAccountDetails';
import {cases as currentAccountLastSteps} from './replies/currentAccountLastSteps';
import {cases as devices} from './replies/devices';
import {cases as distributor} from './replies/distributor';
import {cases as marketView} from './replies/marketView';
import {cases as outlets} from './replies/outlets';
import {cases as promotion} from './replies/promotion';
import {cases as rekyc} from './replies/rekyc';
import {cases as retailer} from './replies/retailer';
import {cases as selfService} from './replies/selfService';
import {cases as signIn} from './replies/signIn';
import {cases as signUp} from './replies/signUp';
import {cases as team} from './replies/team';

/**
 * Each feature's file exports its table as `cases`, so the imports rename them to keep them apart.
 * The headings are the keys: rewording one changes what a lookup must ask for. Walking the object
 * gives the headings in the order written here, from 'Sign-in' to 'Current-account self-service',
 * so where a new entry is put decides its place. A heading that is a whole number, such as '2',
 * would come before all the others. `common`, `home` and `pages` have reply tables in `allReplies`
 * but no heading here.
 */
export const allCases = {
  'Sign-in': signIn,
  'Sign-up': signUp,
  Visits: attendance,
  Outlets: outlets,
  'Market view': marketView,
  'Team, KPIs and tasks': team,
  Devices: devices,
  'Retailer onboarding': retailer,
  'Distributor onboarding': distributor,
  'Current-account onboarding': currentAccount,
  'Current-account onboarding: details': currentAccountDetails,
  'Current-account onboarding: the fee': currentAccountLastSteps,
  'Re-KYC and shop address': rekyc,
  Promotion: promotion,
  "Bill payment: agents' rights": billAgents,
  'Bill payment': billPayment,
  'Bill payment: history': billHistory,
  'Current-account self-service': selfService,
};
