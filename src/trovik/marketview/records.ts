// What the actor services reply. They send what they have, so nearly every field may be missing.
import type {MarketViewKpiFilter, OutletTypeFilter} from '@/trovik/core/state/areas/marketView';

export interface Coded {
  code: string;
  description: string;
}

export type RadiusChoice = [label: string, metres: number];

/** The numbers may be sent as texts. */
export interface LatLon {
  lat?: number | string | null;
  lon?: number | string | null;
}

/** What the agent can choose from at first. */
export interface FirstMarketViewConfig {
  defaultOutlet?: string;
  defaultRadius?: number;
  defaultVillage?: string;
  outlets?: Coded[] | null;
  villages?: Coded[] | null;
  radiusDropDown?: Record<string, number> | null;
}

export type LegendGroup = Record<string, {imageUrl?: string; description?: string} | null>;

export type Legend = Partial<
  Record<
    'Retailers' | 'Priority_village' | 'Other_villages' | 'Distributors' | 'Merchants',
    LegendGroup | null
  >
>;

/** What can be filtered for one outlet type. */
export interface MarketViewConfig {
  filters?: Record<string, Omit<OutletTypeFilter, 'key' | 'isChecked'>> | null;
  /** A type without filters has these two messages instead. */
  filterNotAvailableDistFilterMsg?: string | null;
  filterNotAvailableDistInfoMsg?: string | null;
  villageCoverages?: {defaultType?: string; types?: Coded[] | null} | null;
  informationPopupFilters?: Legend | null;
  kpis?: MarketViewKpiFilter[] | null;
  kpiFilterSectionMessage?: string | null;
  radiusDropDown?: Record<string, number> | null;
}

export interface Task {
  title?: string | null;
  createdBy?: string | null;
}

/** An outlet. Merchants have `natlId`, `name`, `shopName` and `shopAddress`, the others the fields `outlet...`. */
export interface MarketViewActor {
  natlId?: string | null;
  name?: string | null;
  shopName?: string | null;
  shopAddress?: string | null;
  outletNatlId?: string | null;
  outletName?: string | null;
  outletAddress?: string | null;
  codCustId?: string | null;
  location?: LatLon | null;
  /** In metres. */
  distance?: number | string | null;
  outletImageIcon?: string | null;
  dotMarkerColor?: string | null;
  markerColour?: string | null;
  /** Addresses of a merchant's status pictures. */
  colourCode?: string[] | null;
  starCode?: string[] | null;
  /** Anything but null marks the outlet as mapped to the agent. */
  mappedMer?: unknown;
  lastTxnDate?: string | null;
  task?: (Task | null)[] | null;
}

export interface MarketViewVillage {
  villageCode?: string | null;
  lgdVillageCode?: string | null;
  locationInfo?: {lgdVillageName?: string} | null;
  /** The list has the flag here, the details have it in `villageCoverage`. */
  coveredFlag?: boolean;
  villageCoverage?: {coveredFlag?: boolean; bcCount?: number; activeBcAgents?: number} | null;
  priorityVillageInfo?: {priorityLevel?: string} | null;
  /** In kilometres. */
  aerialDistance?: number | string;
  markerColour?: string | null;
  villageImageIcon?: string | null;
  location?: LatLon | null;
}

/** A text and its colour, or "checkNow" and the use case whose figures are fetched on demand. */
export type DetailValue = [text?: string | null, colourOrUseCase?: string | null];

export type Profile = Record<string, DetailValue | null>[];

export interface OutletDetailRow {
  key: string;
  value: DetailValue;
  /** The figures of its use case, once they are loaded. */
  useCase?: OutletDetailRow[];
}
