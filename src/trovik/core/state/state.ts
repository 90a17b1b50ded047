// The shared state of the field-force app. Its type, its actions and its reducer are made from the rows of the areas.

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
type RowValues = {[Key in keyof Table]: Table[Key]['initial']};

export interface FieldAppState extends RowValues {
  /** The biometric types that the fingerprint modules are asked to read. */
  readonly frmBiometric: {readonly bType: string};
  /** Never set: the consent to closing an existing account isn't shown. */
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

/**
 * Data of the phone or the tester. Everything else belongs to the user or their customers, and is deleted with them.
 */
const keptAtSignOut = ['getEnvType', 'getRadioType', 'simInfo', 'userState'] as const;

/** Resets the state for the next user, and leads to the sign-in. */
export const sessionEnded: StoreAction = {type: 'SESSION_ENDED'};

export function AppReducer(state: FieldAppState = initialState, action: StoreAction): FieldAppState {
  if (action.type === sessionEnded.type) {
    const kept = Object.fromEntries(keptAtSignOut.map(name => [name, state[name]]));
    return {...initialState, ...kept, appFlow: 'AUTHENTICATION'};
  }
  const changed = keyOfType.get(action.type);
  return changed ? {...state, [changed.name]: action[changed.field]} : state;
}
