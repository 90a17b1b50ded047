import {track} from '@/shared/track';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {useOutletDetails} from '../outlet/useOutletDetails';
import type {MarketViewActor, MarketViewVillage} from '../records';
import {useVillageCard} from '../villages/useVillageCard';
import type {MapState} from './mapState';

export interface MarkerPresses {
  outletMarkerClick: (outlet: MarketViewActor) => void;
  villageMarkersClick: (village: MarketViewVillage) => void;
  agentMarkerClick: () => void;
}

/** What the markers open. `presses` stays the same between renders, so that the markers aren't rendered again. */
export function useMarkerPresses(latest: () => MapState) {
  const {open: openOutlet, outletSheet} = useOutletDetails('MapWithOutlets');
  const {card, open: openCard, hide: hideCard} = useVillageCard();

  const presses: MarkerPresses = {
    outletMarkerClick(outlet) {
      const {outletType, mapContent} = latest();
      if (mapContent) void openOutlet({outlet, outletType, currentLocation: mapContent.centre});
    },
    villageMarkersClick(village) {
      track(EventConst.C_MARKETVIEW_VILLAGECARD);
      void openCard(village, village === latest().nearestVillage);
    },
    agentMarkerClick() {
      const {nearestVillage} = latest();
      track(EventConst.C_MARKETVIEW_MAP_CURRENT_LOCATION_BTN);
      if (!nearestVillage) return onErrorHandler({message2: CommonConst.NO_VILLAGE_IN_SELECTED_RADIUS});
      track(EventConst.C_MARKETVIEW_NEAREST_VILLAGECARD);
      void openCard(nearestVillage, true);
    },
  };

  return {presses, outletSheet, card, hideCard};
}
