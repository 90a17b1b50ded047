import type {OutletSection} from '../core/records';
import {actions, initialState} from '../core/state';
import {store} from '../core/store';

/** Changes what the outlet screens share, and leaves the rest of it. */
export const changeOutletSection = (changes: Partial<OutletSection>) =>
  void store.dispatch(actions.setOutletSection({...store.getState().outletSection, ...changes}));

export const resetOutletSection = () =>
  void store.dispatch(actions.setOutletSection({...initialState.outletSection, name: ''}));
