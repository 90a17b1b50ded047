// The state that the screens of self-service share. Only the dashboard fills it, and the phone stores none of it.
import {configureStore, createSlice, type PayloadAction} from '@reduxjs/toolkit';
import {useSelector} from 'react-redux';
import type {CaUserDetail} from '@/host/RNVTMUtilityBridge';
import type {CustomerProfile, Figure} from './customerProfile';

export interface DoriBalance {
  balance?: Figure;
}

interface SelfServiceState {
  /** The host's session. */
  caUserDetail?: CaUserDetail;
  customerProfile?: CustomerProfile;
  /** The balance of the sweep account at the partner bank. */
  doriBalance?: DoriBalance;
}

const noHolder: SelfServiceState = {};

const replacing =
  <Key extends keyof SelfServiceState>(key: Key) =>
  (state: SelfServiceState, {payload}: PayloadAction<SelfServiceState[Key]>) => ({...state, [key]: payload});

const {reducer: AppReducer, actions} = createSlice({
  name: 'selfService',
  initialState: noHolder,
  reducers: {
    caUserDetail: replacing('caUserDetail'),
    caCustomerProfile: replacing('customerProfile'),
    caDoriBalance: replacing('doriBalance'),
    forgetHolder: () => noHolder,
  },
});

export const {caUserDetail, caCustomerProfile, caDoriBalance, forgetHolder} = actions;

export const store = configureStore({reducer: AppReducer});

/** One key of the state; the component is rendered again when that key changes. */
export const useHolder = <Key extends keyof SelfServiceState>(key: Key) =>
  useSelector((state: SelfServiceState) => state[key]);

/** The customer id that the services expect. Missing after a failed profile request. */
export const storedCustomerId = () => store.getState().customerProfile?.natlId;
