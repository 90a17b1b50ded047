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
    loads.start(async ({signal, showLoader}) => {
      showLoader();
      const fix = await getLatLong(signal);
      const details = fix && (await villageDetailsApi({village, fix}, signal));
      const hasData = details && Object.keys(details).some(field => field !== 'id');
      if (hasData) setCard({individualVillageData: details, nearestVillage});
    });

  /** A reply that arrives later doesn't open the card again. */
  const hide = () => {
    loads.stop();
    setCard(undefined);
  };

  return {card, open, hide};
}
