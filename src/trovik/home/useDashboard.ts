import {useEffect, useState} from 'react';
import {navigateEnvSetUP} from '@/host/MerchantPromoter';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {type AddressHolder, createAddressHolder} from '@/trovik/common/visit/addressHolder';
import {openAtHome} from '@/trovik/core/navigation/openRoute';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {checkPromoterCheckinStatus, getFeatureControlFlags, refreshHome} from './homeRequests';
import {filterNSortRoleIcons} from './roleIcons';

/** What the actions of the tiles need from the home. */
export interface Home {
  /** Ends with the sign-out. A running action must then open nothing more. */
  life: AbortSignal;
  address: AddressHolder;
  /** Asks whether the agent wants to become a distributor. */
  offerUpgrade: () => void;
}

/**
 * The home renders stored features before it fetches them again. One that can't be rendered would break every later
 * home.
 */
function forgetFeatures(): void {
  filterNSortRoleIcons([]);
  dispatch.saveHomeScreenFormData([]);
}

export function useDashboard() {
  const life = useLifetime();
  const [address] = useState(createAddressHolder);
  const [upgradeOffered, setUpgradeOffered] = useState(false);
  const [refreshing, setRefreshing] = useState(false);

  useOnFirstShow(() => {
    void checkPromoterCheckinStatus(life);
    void getFeatureControlFlags();
    void address.refresh();
    navigateEnvSetUP(store.getState().getRadioType);
  });

  useEffect(() => forgetFeatures, []);

  const returnAsked = useAppState('gotoDashboardScreen');
  useEffect(() => {
    if (!returnAsked) return;
    dispatch.gotoDashboardScreen(false);
    openAtHome('Dashboard');
  }, [returnAsked]);

  const refresh = async () => {
    setRefreshing(true);
    await refreshHome(life);
    setRefreshing(false);
  };

  const home: Home = {life, address, offerUpgrade: () => setUpgradeOffered(true)};
  return {home, upgradeOffered, closeUpgrade: () => setUpgradeOffered(false), refreshing, refresh};
}
