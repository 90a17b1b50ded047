import {emptyMap, toOutletListParams, toVillageListParams} from '@/trovik/marketview/map/mapState';
import type {marketViewRoutes} from '@/trovik/marketview/routes';
import {firstConfiguration, outletConfiguration} from '../../bank/market/configurations';
import type {Scenes} from '../scene';

const {outlets, villages, radiusDropDown} = firstConfiguration('RET');
const {villageCoverages, informationPopupFilters} = outletConfiguration('RET', 'ALL');

const map = {
  ...emptyMap,
  dropDownActorsData: outlets,
  villagesItems: villages,
  radiusDropDownItems: Object.entries(radiusDropDown),
  radius: 5000,
  villageCoveragesData: villageCoverages?.types ?? [],
  coverage: villageCoverages?.defaultType,
  informationPopupFilters,
};

const params = toOutletListParams(map, {latitude: 28.6139, longitude: 77.209});

export const marketView: Scenes<typeof marketViewRoutes> = {
  MapWithOutlets: {},
  ListWithOutlets: {params, state: {fetchActorDropDownKey: 'MER'}},
  'ListWithOutlets:retailers': {params, state: {fetchActorDropDownKey: 'RET'}},
  VillageList: {
    params: toVillageListParams(map),
    state: {fetchVillageDropDownKey: 'ALL', fetchVillageDropDownValue: 'All Villages'},
  },
};
