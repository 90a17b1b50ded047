// The start of the market view: the first configuration, and the popup that asks what to show.
import {useEffect} from 'react';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {listOf} from '@/trovik/core/requests/replies';
import {dispatch, store} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {filtersConfigApiCall} from '../marketViewRequests';
import {toActorType} from '../outletTypes';
import type {FirstMarketViewConfig} from '../records';
import {useLoads} from '../useLoads';
import {FirstPopup} from './FirstPopup';
import type {MapChoice, MapOptions, MapState} from './mapState';

function hide() {
  dispatch.showMarketViewBottomSheet(false);
  dispatch.showMarketViewBottomSheetContent(null);
}

const toMapOptions = ({outlets, villages, radiusDropDown}: FirstMarketViewConfig): MapOptions => ({
  dropDownActorsData: outlets?.map(outlet => ({...outlet, code: toActorType(outlet.code)})),
  villagesItems: villages ? listOf(villages) : undefined,
  radiusDropDownItems: Object.entries(radiusDropDown ?? {}),
});

/** Returns the function that loads the configuration and opens the popup. */
export function useFirstPopup(
  change: (changes: Partial<MapState>) => void,
  onApply: (choice: MapChoice) => void,
) {
  const loads = useLoads();

  // While this is true, the tab starts again with each visit. An earlier use of the map may have left it false.
  useEffect(() => {
    dispatch.saveMarketViewConfigPopup(true);
    return hide;
  }, []);

  return () =>
    loads.start(async ({signal, showLoader}) => {
      track(EventConst.C_MARKETVIEW_ICON_BUTTON);
      showLoader();
      const config = await filtersConfigApiCall({category: store.getState().userDetails?.category}, signal);
      if (signal.aborted) return;
      if (!config) return openRoute('Dashboard');

      const options = toMapOptions(config);
      const {defaultOutlet, defaultVillage: villageKey, defaultRadius: radius} = config;
      change({...options, radius});
      if (!config.radiusDropDown) return;
      dispatch.saveMarketViewConfigPopup(false);
      dispatch.showMarketViewBottomSheetContent(
        <FirstPopup
          options={options}
          defaults={{outletType: toActorType(defaultOutlet), villageKey, radius}}
          onRadius={metres => change({radius: metres})}
          onApply={choice => {
            hide();
            onApply(choice);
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
