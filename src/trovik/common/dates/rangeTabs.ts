export const CUSTOM = 2;

/** How many days before today the first tab begins: with today, the ten days that its title tells. */
export const FIRST_DAYS_BACK = 9;

/** The tabs of the day log, and of the re-KYC tracker. */
export const rangeTabs = [
  {id: 0, title: 'Last 10 Days'},
  {id: 1, title: 'This Month'},
  {id: CUSTOM, title: 'Custom'},
];
