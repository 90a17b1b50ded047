export const CUSTOM = 2;

/** The tabs above a list of what happened in a range of days. */
export const rangeTabs = [
  {id: 0, title: 'Last 10 Days'},
  {id: 1, title: 'This Month'},
  {id: CUSTOM, title: 'Custom'},
];
