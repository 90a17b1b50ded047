import {IconButton} from '@/shared/ui/Touch';
import {Picture} from '@/trovik/assets/pictures';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {Pagination} from '@/trovik/core/widgets/Pagination';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {FilterAndLegend} from '../filters/FilterAndLegend';
import {OutletFilters} from '../filters/OutletFilters';
import {toOptions} from '../filters/RadioGroup';
import {OutletSheet} from '../outlet/OutletSheet';
import {hasOutlets, isMerchant, keyOf} from '../outletTypes';
import {CardList} from '../widgets/CardList';
import {DropDown} from '../widgets/DropDown';
import {Frame} from '../widgets/Frame';
import {MapViewButton} from '../widgets/MapViewButton';
import {CustomPagination} from './CustomPagination';
import {OutletItemCard} from './OutletItemCard';
import {SearchBar} from './SearchBar';
import {useListWithOutlets} from './useListWithOutlets';

const events = {
  filter: EventConst.CLICK_MARKETVIEW_OUTLET_LIST_INFILTER_BUTTON,
  info: EventConst.CLICK_MARKETVIEW_OUTLET_LIST_INFO_BUTTON,
  cancel: EventConst.C_MARKETVIEW_LIST_MAP_VIEW_CANCEL_BUTTON,
  apply: EventConst.CLICK_MARKETVIEW_LIST_INSIDE_FILTER_APPLY_BUTTON,
  call: EventConst.CLICK_MER_PHONE_LIST_OUTLETS_IMAGE,
  directions: EventConst.CLICK_MER_DIRECTION_LIST_OUTLETS_IMAGE,
};

export function ListWithOutlets({route: {params}}: ScreenProps<'ListWithOutlets'>) {
  const list = useListWithOutlets(params);
  const {state, search, outletSheet} = list;
  const {outletType, records, totalPages} = state;
  const forMerchants = isMerchant(outletType);

  const pager = forMerchants ? (
    <Pagination page={list.merchantPageNumber} totalPageCount={totalPages} onPaginate={list.showPage} />
  ) : (
    <CustomPagination currentPage={state.pageNumber} totalPages={totalPages} onPageChange={list.showPage} />
  );

  return (
    <Frame
      choices={
        <>
          <DropDown
            placeholder={CommonConst.PLACE_HOLDER_OUTLET_TEXT}
            options={toOptions(params.dropDownActorsData)}
            value={outletType}
            onChange={list.chooseOutletType}
          />
          {forMerchants && !search.isOpen && (
            <IconButton label="Search" onPress={search.open}>
              <Picture name="search" />
            </IconButton>
          )}
        </>
      }
      tools={
        !search.isOpen && (
          <FilterAndLegend
            events={events}
            count={state.filterCheckedValue.length}
            legend={params.informationPopupFilters}
            hasPanel={hasOutlets(outletType)}
            onCancel={list.resetFilters}
            onApply={list.applyFilters}
          >
            <OutletFilters
              outletType={outletType}
              radii={params.radiusDropDownItems}
              filters={state}
              onChange={list.change}
            />
          </FilterAndLegend>
        )
      }
      buttons={<MapViewButton onPress={list.navigateToMap} />}
      overlay={
        outletSheet.content && <OutletSheet {...outletSheet} content={outletSheet.content} events={events} />
      }
    >
      {forMerchants && search.isOpen && <SearchBar {...search.bar} />}
      <CardList
        {...list.refresh}
        data={records}
        keyExtractor={keyOf}
        renderItem={({item}) => (
          <OutletItemCard item={item} actorType={outletType} handleItem={list.handleItemPress} />
        )}
        ListFooterComponent={records?.length ? pager : undefined}
      />
    </Frame>
  );
}
