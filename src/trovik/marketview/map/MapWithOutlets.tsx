import {Button} from '@/shared/ui/Button';
import {Empty} from '@/shared/ui/Empty';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {FilterAndLegend} from '../filters/FilterAndLegend';
import {OutletFilters} from '../filters/OutletFilters';
import {RadioGroup, toOptions} from '../filters/RadioGroup';
import {village} from '../marketViewRows';
import {OutletSheet} from '../outlet/OutletSheet';
import {DetailsCardOnMap} from '../villages/DetailsCardOnMap';
import {DropDown} from '../widgets/DropDown';
import {Frame} from '../widgets/Frame';
import {MapsComponent} from './MapsComponent';
import {useMapWithOutlets} from './useMapWithOutlets';

const events = {
  filter: EventConst.CLICK_MARKETVIEW_MAP_INFILTER_BUTTON,
  info: EventConst.CLICK_MARKETVIEW_MAP_INFO_BUTTON,
  cancel: EventConst.CLICK_MER_RESET_FILTER_OUTLETS_BUTTON,
  apply: EventConst.CLICK_MARKETVIEW_MAP_INSIDE_FILTER_APPLY_BUTTON,
  call: EventConst.CLICK_MER_PHONE_MAP_OUTLETS_IMAGE,
  directions: EventConst.CLICK_MER_DIRECTION_MAP_OUTLETS_IMAGE,
};

const villageOptions = village.map(({key, value}) => ({value: key, label: value}));

export function MapWithOutlets(screen: ScreenProps<'MapWithOutlets'>) {
  const map = useMapWithOutlets(screen);
  const {state, change, card, outletSheet} = map;
  const {outletType, villageKey, box, mapContent} = state;
  const seesVillages = useAppState('userDetails')?.category !== CommonConst.MER;

  const choices = (
    <>
      {state.dropDownActorsData && (
        <DropDown
          placeholder={CommonConst.PLACE_HOLDER_OUTLET_TEXT}
          options={toOptions(state.dropDownActorsData)}
          value={outletType}
          onChange={({value}) => map.chooseOutletType(value)}
        />
      )}
      {state.villagesItems && (
        <DropDown
          placeholder={CommonConst.PLACE_HOLDER_VILLAGE_TEXT}
          options={villageOptions}
          value={villageKey}
          onChange={({value}) => map.chooseVillages(value)}
        />
      )}
    </>
  );

  const coverage = (
    <RadioGroup
      title={CommonConst.VILLAGE_COVERAGE}
      options={toOptions(state.villageCoveragesData)}
      value={state.coverage}
      onChange={code => change({coverage: code})}
    />
  );

  return (
    <Frame
      choices={choices}
      tools={
        <FilterAndLegend
          events={events}
          count={state.filterCheckedValue.length}
          legend={state.informationPopupFilters}
          hasPanel={!!outletType}
          onOpen={map.hideCard}
          onCancel={map.resetFilters}
          onApply={map.applyFilters}
        >
          <OutletFilters
            outletType={outletType}
            radii={state.radiusDropDownItems}
            filters={state}
            onChange={change}
            coverage={coverage}
          />
        </FilterAndLegend>
      }
      buttons={
        box && (
          <>
            <Button small title={CommonConst.OUTLET_LIST} onPress={map.openOutletList} />
            {seesVillages && <Button small title={CommonConst.VILLAGE_LIST} onPress={map.openVillageList} />}
          </>
        )
      }
      overlay={
        <>
          {outletSheet.content && (
            <OutletSheet {...outletSheet} content={outletSheet.content} events={events} />
          )}
          {card && <DetailsCardOnMap {...card} onHide={map.hideCard} />}
        </>
      }
    >
      {box && mapContent ? (
        <MapsComponent
          mapContent={mapContent}
          actorDropDownKey={outletType}
          villageDropDownKey={villageKey}
          presses={map.presses}
        />
      ) : (
        <Empty picture={<Picture name="mapView" size={64} color={COLORS.color_CDD0F5} />} />
      )}
    </Frame>
  );
}
