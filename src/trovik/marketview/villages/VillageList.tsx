import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {Pagination} from '@/trovik/core/widgets/Pagination';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {FilterAndLegend} from '../filters/FilterAndLegend';
import {RadioGroup, toOptions, toRadiusOptions} from '../filters/RadioGroup';
import {showDirections} from '../locations';
import {CardList} from '../widgets/CardList';
import {DropDown} from '../widgets/DropDown';
import {Frame} from '../widgets/Frame';
import {MapViewButton} from '../widgets/MapViewButton';
import {useVillageList} from './useVillageList';
import {VillageCard} from './VillageCard';

const events = {
  filter: EventConst.CLICK_MARKETVIEW_VILLAGE_LIST_INFILTER_BUTTON,
  info: EventConst.CLICK_MARKETVIEW_VILLAGE_LIST_INFO_BUTTON,
  cancel: EventConst.C_MARKETVIEW_LIST_INSIDE_FILTER_VILLAGELIST_CANCEL_BUTTON,
  apply: EventConst.CLICK_MARKETVIEW_LIST_INSIDE_FILTER_VILLAGELIST_APPLY_BUTTON,
};

export function VillageList({route: {params}}: ScreenProps<'VillageList'>) {
  const {villagesItems} = params;
  const {state, villageLabel, change, chooseVillages, showPage} = useVillageList(params);
  return (
    <Frame
      choices={
        villagesItems && (
          <DropDown
            placeholder={CommonConst.PLACE_HOLDER_VILLAGE_TEXT}
            options={toOptions(villagesItems)}
            value={villagesItems.find(({description}) => description === villageLabel)?.code}
            onChange={chooseVillages}
          />
        )
      }
      tools={
        <FilterAndLegend events={events} legend={params.informationPopupFilters} onApply={() => showPage(1)}>
          <RadioGroup
            title={CommonConst.SELECT_RADIUS}
            options={toRadiusOptions(params.radiusDropDownItems)}
            value={state.radius}
            onChange={radius => change({radius})}
          />
          <RadioGroup
            title={CommonConst.VILLAGE_COVERAGE}
            options={toOptions(params.villageCoveragesData)}
            value={state.coverage}
            onChange={coverage => change({coverage})}
          />
        </FilterAndLegend>
      }
      buttons={<MapViewButton onPress={() => openRoute('MapWithOutlets')} />}
    >
      <CardList
        data={state.villages}
        keyExtractor={({villageCode, lgdVillageCode}, position) =>
          String(villageCode ?? lgdVillageCode ?? position)
        }
        renderItem={({item}) => (
          <VillageCard
            village={item}
            isCovered={item.coveredFlag}
            onDirections={() => showDirections(item.location)}
          />
        )}
        ListFooterComponent={
          <Pagination page={state.pageNumber} totalPageCount={state.totalPages} onPaginate={showPage} />
        }
      />
    </Frame>
  );
}
