import {useState} from 'react';
import {useTimeout} from '@/shared/hooks/useTimeout';

const DELAY = 2000;

/** A pull reloads the list after a moment, with what is chosen by then. The indicator stays until that has ended. */
export function useDelayedRefresh(reload: () => Promise<void>) {
  const [refreshing, setRefreshing] = useState(false);
  async function refresh() {
    await reload();
    setRefreshing(false);
  }
  useTimeout(refresh, DELAY, refreshing);
  return {refreshing, onRefresh: () => setRefreshing(true)};
}
