import {useEffect, useEffectEvent, useState} from 'react';

const DELAY = 2000;

/** A pull asks anew a moment later, for what is chosen then. The indicator stays until that has ended. */
export function useDelayedRefresh(reload: () => Promise<void>) {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = useEffectEvent(async () => {
    await reload();
    setRefreshing(false);
  });
  useEffect(() => {
    if (!refreshing) return;
    const timer = setTimeout(() => refresh(), DELAY);
    return () => clearTimeout(timer);
  }, [refreshing]);
  return {refreshing, onRefresh: () => setRefreshing(true)};
}
