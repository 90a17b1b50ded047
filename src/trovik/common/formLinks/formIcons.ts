import type {CheckInConfig, FormIcon} from '@/trovik/core/state/areas/home';
import {dispatch} from '@/trovik/core/state/store';

export interface VisitConfiguration {
  checkInConfig?: CheckInConfig;
  formIconList?: FormIcon[];
}

/** Stores the rules for visits and the form links, or deletes them without a configuration. */
export function filterNSortFormIcons(configuration?: VisitConfiguration): void {
  const forms = (screenType: string) =>
    (configuration?.formIconList ?? [])
      .filter(form => form?.screenType === screenType)
      .sort((one, other) => Number(one.displayOrder) - Number(other.displayOrder));
  dispatch.saveCheckInConfigData(configuration?.checkInConfig ?? null);
  dispatch.saveHomeScreenFormData(forms('HOMESCREEN'));
  dispatch.saveCheckInFormData(forms('CHECKIN'));
}
