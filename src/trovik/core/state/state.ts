// The field-force app's shared state, joined from its areas. Record, actions and reducer all follow from their rows.

import {currentAccount} from './areas/currentAccount';
import {currentAccountDetails} from './areas/currentAccountDetails';
import {devices} from './areas/devices';
import {distributor} from './areas/distributor';
import {home} from './areas/home';
import {marketView} from './areas/marketView';
import {outlets} from './areas/outlets';
import {overlays} from './areas/overlays';
import {promotion} from './areas/promotion';
import {rekyc} from './areas/rekyc';
import {retailer} from './areas/retailer';
import {session} from './areas/session';
import {signUp} from './areas/signUp';
import {team} from './areas/team';
import {visits} from './areas/visits';

const table = {
  ...session,
  ...overlays,
  ...home,
  ...visits,
  ...outlets,
  ...team,
  ...marketView,
  ...devices,
  ...signUp,
  ...retailer,
  ...distributor,
  ...rekyc,
  ...promotion,
  ...currentAccount,
  ...currentAccountDetails,
};

type Table = typeof table;
type Changing = {[Key in keyof Table]: Table[Key]['initial']};

export interface FieldAppState extends Changing {
  /** The biometric types that the fingerprint modules are asked for. */
  readonly frmBiometric: {readonly bType: string};
  /** The account-closure consent is left out until this is set. */
  readonly caDORICheck?: boolean;
}

interface StoreAction {
  type: string;
  [field: string]: unknown;
}

type Actions = {
  [Key in keyof Table as Table[Key]['creator']]: (value: Table[Key]['initial']) => StoreAction;
};

const rows = Object.entries(table);

export const initialState = {
  ...Object.fromEntries(rows.map(([name, row]) => [name, row.initial])),
  frmBiometric: {bType: 'FMR,FIR'},
} as FieldAppState;

export const actions = Object.fromEntries(
  rows.map(([, {creator, type, field}]) => [creator, (value: unknown) => ({type, [field]: value})]),
) as Actions;

const keyOfType = new Map(rows.map(([name, {type, field}]) => [type, {name, field}]));

/** What is the phone's or the tester's. Everything else is the user's or their customers', and goes with them. */
const ofThePhone = ['getEnvType', 'getRadioType', 'simInfo', 'userState'] as const;

/** Leaves the state as the next user must find it, at the sign-in. */
export const sessionEnded: StoreAction = {type: 'SESSION_ENDED'};

export function AppReducer(state: FieldAppState = initialState, action: StoreAction): FieldAppState {
  if (action.type === sessionEnded.type) {
    const kept = Object.fromEntries(ofThePhone.map(name => [name, state[name]]));
    return {...initialState, ...kept, appFlow: 'AUTHENTICATION'};
  }
  const changed = keyOfType.get(action.type);
  return changed ? {...state, [changed.name]: action[changed.field]} : state;
}
