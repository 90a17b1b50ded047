export const CUSTOM = 2;

/** Where the first tab begins. With today these are the ten days of its title. */
export const FIRST_DAYS_BACK = 9;

/** The tabs above a list of what happened in a range of days. */
export const rangeTabs = [
  {id: 0, title: 'Last 10 Days'},
  {id: 1, title: 'This Month'},
  {id: CUSTOM, title: 'Custom'},
];
