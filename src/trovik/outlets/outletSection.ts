import type {OutletSection} from '@/trovik/core/state/areas/outlets';
import {initialState} from '@/trovik/core/state/state';
import {dispatch, store} from '@/trovik/core/state/store';

/** Changes some fields of the state that the outlet screens share. */
export const changeOutletSection = (changes: Partial<OutletSection>) =>
  dispatch.setOutletSection({...store.getState().outletSection, ...changes});

export const resetOutletSection = () => dispatch.setOutletSection({...initialState.outletSection, name: ''});
