import type {OptionListParams} from '../routeTypes';
import {SearchListViewComponent} from './SearchListViewComponent';

/** The option list's row in the route tables of both editions. */
export const optionListRoute = {
  title: ({dropdownData}: OptionListParams) => dropdownData.label || 'Search',
  screen: () => SearchListViewComponent,
};
