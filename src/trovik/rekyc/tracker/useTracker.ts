import {subDays} from 'date-fns/subDays';
import {useEffect, useState} from 'react';
import {CUSTOM, FIRST_DAYS_BACK} from '@/trovik/common/dates/rangeTabs';
import {loadRetailers, type RetailerSearch} from './trackerRequests';

/** How many days before today the first two tabs begin. */
const DAYS_BACK = [FIRST_DAYS_BACK, 30];

function rangeOf(tab: number): RetailerSearch {
  const today = new Date();
  return {from: subDays(today, DAYS_BACK[tab]), to: today};
}

export function useTracker() {
  /** A tab, or what was searched for under "Custom". The list is loaded whenever this changes. */
  const [choice, choose] = useState<number | RetailerSearch>(0);

  useEffect(() => {
    if (choice !== CUSTOM) void loadRetailers(typeof choice === 'number' ? rangeOf(choice) : choice);
  }, [choice]);

  return {tab: typeof choice === 'number' ? choice : CUSTOM, showsForm: choice === CUSTOM, choose};
}
