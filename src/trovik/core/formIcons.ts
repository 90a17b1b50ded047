import type {CheckInConfig, FormIcon} from './records';
import {actions} from './state';
import {store} from './store';

export interface VisitConfiguration {
  checkInConfig?: CheckInConfig;
  formIconList?: FormIcon[];
}

/** Stores the visit's configuration and the form links of home and visit; without any, empties them. */
export function filterNSortFormIcons(configuration?: VisitConfiguration): void {
  const forms = (screenType: string) =>
    (configuration?.formIconList ?? [])
      .filter(form => form?.screenType === screenType)
      .sort((one, other) => Number(one.displayOrder) - Number(other.displayOrder));
  store.dispatch(actions.saveCheckInConfigData(configuration?.checkInConfig ?? null));
  store.dispatch(actions.saveHomeScreenFormData(forms('HOMESCREEN')));
  store.dispatch(actions.saveCheckInFormData(forms('CHECKIN')));
}
