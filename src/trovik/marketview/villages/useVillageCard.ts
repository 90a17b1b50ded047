import {useState} from 'react';
import {getLatLong} from '@/trovik/core/phone/positions';
import {villageDetailsApi} from '../marketViewRequests';
import type {MarketViewVillage} from '../records';
import {useLoads} from '../useLoads';

/** The card of one village, over the map. */
export function useVillageCard() {
  const loads = useLoads();
  const [card, setCard] = useState<{individualVillageData: MarketViewVillage; nearestVillage: boolean}>();

  const open = (village: MarketViewVillage, nearestVillage: boolean) =>
    loads.start(async load => {
      load.cover();
      const fix = await getLatLong(load.signal);
      const details = fix && (await villageDetailsApi({village, fix}, load));
      const hasData = details && Object.keys(details).some(field => field !== 'id');
      if (hasData) setCard({individualVillageData: details, nearestVillage});
    });

  /** Also one that is still on its way stays hidden. */
  const hide = () => {
    loads.stop();
    setCard(undefined);
  };

  return {card, open, hide};
}
