import type {CheckInConfig, FormIcon} from '@/trovik/core/state/areas/home';
import {dispatch} from '@/trovik/core/state/store';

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
  dispatch.saveCheckInConfigData(configuration?.checkInConfig ?? null);
  dispatch.saveHomeScreenFormData(forms('HOMESCREEN'));
  dispatch.saveCheckInFormData(forms('CHECKIN'));
}
