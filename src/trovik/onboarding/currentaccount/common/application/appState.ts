// An application as the onboarding service sends it, and what the steps read from it. Any field may be missing.
import {readFigure} from '@/shared/readFigure';
import type {KuaDetails, PanDetails} from '@/trovik/core/state/areas/currentAccount';

interface Fetched<Result> {
  /** Distance from the place where the application was opened: a number, or a text that begins with one. */
  distanceFromOnbLocInKms?: number | string | null;
  result?: Result;
}

const UDYAM_ADDRESS = [
  'flatDoorBlockNo',
  'nameOfPremisesBuilding',
  'villageTown',
  'block',
  'roadStreetLane',
] as const;

/** The data that the service has fetched to verify a document. */
interface AuxiliaryInfo {
  KUA_DETAILS?: KuaDetails;
  PAN_AADHAAR_DETAILS?: PanDetails;
  PAN_TO_GST_DETAILS?: Fetched<{
    gstnRecords?: {emailId?: string}[];
    gstnDetailed?: {tradeNameOfBusiness?: string; principalPlaceSplitAddress?: {addressLine?: string}}[];
  }>;
  UDYAM_REGISTRATION_DETAILS?: Fetched<{
    officialAddressOfEnterprise?: {[Part in (typeof UDYAM_ADDRESS)[number] | 'email']?: string | null};
    generalInfo?: {nameOfEnterprise?: string};
  }>;
  SNEC_FETCH?: Fetched<{splitAddress?: {addressLine?: string}; establishmentName?: string}>;
}

export interface CaAppDocument {
  docType?: string;
  docStatus?: string;
  /** "1" for the first business document, "2" for the second. */
  busDocRef?: string;
  docAuxiliaryInfo?: AuxiliaryInfo;
}

interface Nature {
  nob?: string;
}

interface CaShopVerification {
  shopValidationStatus?: boolean;
  shopAuxiliaryInfo?: {SHOP_FETCH_DETAILS?: {result?: {categories?: Nature[] | Record<string, Nature>}}};
}

export interface CaAppStateRecord {
  appState?: string;
  documents?: CaAppDocument[];
  customer?: {customerDetail?: {shopVerificationResponses?: CaShopVerification[]; calculatedNOBs?: Nature[]}};
}

const VERIFIED = {AADHAAR: '4027', VID: '4027', PAN: '4041', GST: '4080', UDYAM: '4080', SNEC: '4080'};

type DocumentType = keyof typeof VERIFIED;

/** The verified documents of these types, in the service's order. */
export const verifiedDocuments = ({documents}: CaAppStateRecord, ...types: DocumentType[]): CaAppDocument[] =>
  (documents ?? []).filter(document =>
    types.some(type => document?.docType === type && document.docStatus === VERIFIED[type]),
  );

/**
 * The name on a sole proprietor's first business document. It depends on the fetched data, not on the document's type.
 */
export function firmNameOf(record: CaAppStateRecord): string {
  const names = verifiedDocuments(record, 'GST', 'UDYAM', 'SNEC').flatMap(({busDocRef, docAuxiliaryInfo}) => {
    if (busDocRef !== '1' || !docAuxiliaryInfo) return [];
    const {PAN_TO_GST_DETAILS: gst, UDYAM_REGISTRATION_DETAILS: udyam, SNEC_FETCH: snec} = docAuxiliaryInfo;
    if (gst) return [gst.result?.gstnDetailed?.[0]?.tradeNameOfBusiness];
    if (udyam) return [udyam.result?.generalInfo?.nameOfEnterprise];
    return snec ? [snec.result?.establishmentName] : [];
  });
  return names.at(-1) ?? '';
}

/** The first e-mail of a GST registration; if there is none, the last of an UDYAM registration. */
export function businessEmailOf(record: CaAppStateRecord): string {
  const fetched = (type: DocumentType) => verifiedDocuments(record, type).map(each => each.docAuxiliaryInfo);
  const gst = fetched('GST').map(info => info?.PAN_TO_GST_DETAILS?.result?.gstnRecords?.[0]?.emailId);
  const udyam = fetched('UDYAM').map(
    info => info?.UDYAM_REGISTRATION_DETAILS?.result?.officialAddressOfEnterprise?.email,
  );
  return [...gst, ...udyam.reverse()].find(Boolean) ?? '';
}

/** The address of the nearest business document. If that document has no address, the result is empty. */
export function nearestBusinessAddress(record: CaAppStateRecord): string {
  const last = (type: DocumentType) => verifiedDocuments(record, type).at(-1)?.docAuxiliaryInfo;
  const gst = last('GST')?.PAN_TO_GST_DETAILS;
  const udyam = last('UDYAM')?.UDYAM_REGISTRATION_DETAILS;
  const snec = last('SNEC')?.SNEC_FETCH;
  const parts = UDYAM_ADDRESS.map(part => udyam?.result?.officialAddressOfEnterprise?.[part] ?? '');
  // If two are equally near, the earlier one in this list is taken.
  const candidates = [
    {fetched: gst, address: gst?.result?.gstnDetailed?.[0]?.principalPlaceSplitAddress?.addressLine},
    {fetched: udyam, address: parts.some(Boolean) ? parts.join(', ') : ''},
    {fetched: snec, address: snec?.result?.splitAddress?.addressLine},
  ]
    .map(({fetched, address}) => ({address, km: readFigure(fetched?.distanceFromOnbLocInKms)}))
    .filter(({km}) => !Number.isNaN(km));
  const least = Math.min(...candidates.map(({km}) => km));
  return candidates.find(({km}) => km === least)?.address ?? '';
}

/**
 * The natures of business according to the shop's photos. For a verified shop the service has calculated them;
 * otherwise they are the categories of the first photos that passed.
 */
export function shopNatures({customer}: CaAppStateRecord, isShopVerified: boolean): string[] {
  const {shopVerificationResponses: checks, calculatedNOBs} = customer?.customerDetail ?? {};
  const passed = Array.isArray(checks) && checks.find(check => check?.shopValidationStatus === true);
  if (!passed) return [];
  const natures = isShopVerified
    ? calculatedNOBs
    : passed.shopAuxiliaryInfo?.SHOP_FETCH_DETAILS?.result?.categories;
  return Object.values<Nature>(natures ?? []).flatMap(nature => nature?.nob || []);
}
