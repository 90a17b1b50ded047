// The start of the market view: the first configuration, and the popup that asks what to show.
import {useEffect} from 'react';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {listOf} from '@/trovik/core/requests/replies';
import {currentSession} from '@/trovik/core/session';
import {dispatch, store} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {filtersConfigApiCall} from '../marketViewRequests';
import {toActorType} from '../outletTypes';
import type {FirstMarketViewConfig} from '../records';
import {useLoads} from '../useLoads';
import {FirstPopup} from './FirstPopup';
import type {MapState, Offer, Subject} from './mapState';

function hide() {
  dispatch.showMarketViewBottomSheet(false);
  dispatch.showMarketViewBottomSheetContent(null);
}

const toOffer = ({outlets, villages, radiusDropDown}: FirstMarketViewConfig): Offer => ({
  dropDownActorsData: outlets?.map(outlet => ({...outlet, code: toActorType(outlet.code)})),
  villagesItems: villages ? listOf(villages) : undefined,
  radiusDropDownItems: Object.entries(radiusDropDown ?? {}),
});

/** Gives the function that starts it. */
export function useFirstPopup(
  change: (changes: Partial<MapState>) => void,
  onApply: (subject: Subject) => void,
) {
  const loads = useLoads();

  // While this is set the tab starts afresh with each visit. It is still off from the user before.
  useEffect(() => {
    dispatch.saveMarketViewConfigPopup(true);
    return hide;
  }, []);

  return () =>
    loads.start(async load => {
      const session = currentSession();
      track(EventConst.C_MARKETVIEW_ICON_BUTTON);
      load.cover();
      const config = await filtersConfigApiCall({category: store.getState().userDetails?.category}, load);
      if (load.signal.aborted || session.isOver) return;
      if (!config) return openRoute('Dashboard');

      const offer = toOffer(config);
      const {defaultOutlet, defaultVillage: villageKey, defaultRadius: radius} = config;
      change({...offer, radius});
      if (!config.radiusDropDown) return;
      dispatch.saveMarketViewConfigPopup(false);
      dispatch.showMarketViewBottomSheetContent(
        <FirstPopup
          offer={offer}
          defaults={{outletType: toActorType(defaultOutlet), villageKey, radius}}
          onRadius={metres => change({radius: metres})}
          onApply={subject => {
            hide();
            onApply(subject);
          }}
          onCancel={() => {
            hide();
            openRoute('Dashboard');
          }}
        />,
      );
      dispatch.showMarketViewBottomSheet(true);
    });
}
