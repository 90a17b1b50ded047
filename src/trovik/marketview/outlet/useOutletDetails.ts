// What a press on an outlet opens, on the map and in the list: a retailer's profile, or any other outlet's sheet.
import {useState} from 'react';
import {getRetailerOutletDetails, type ProfileSource} from '@/trovik/common/outlet/retailers';
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import {hasId} from '@/trovik/core/requests/parallelRequests';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {callBusinessSummaryAPI, callOutletDetailsAPI, retailerDisDetailsApi} from '../marketViewRequests';
import {getActorDataArray, getUseCaseArray} from '../marketViewRows';
import {isMerchant} from '../outletTypes';
import type {MarketViewActor, OutletDetailRow} from '../records';
import {useLoads} from '../useLoads';

interface PressedOutlet {
  outlet: MarketViewActor;
  outletType?: string;
  /** The centre of the map. */
  currentLocation: GeoPosition;
}

export interface OutletDetails extends PressedOutlet {
  rows: OutletDetailRow[];
}

export function useOutletDetails(source: ProfileSource) {
  const loads = useLoads();
  const [content, setContent] = useState<OutletDetails>();

  const open = (pressed: PressedOutlet) =>
    loads.start(async ({signal, showLoader}) => {
      const {outlet, outletType} = pressed;
      setContent(undefined);
      showLoader();
      if (outletType === CommonConst.RET) {
        if (hasId(outlet.outletNatlId)) await getRetailerOutletDetails(outlet.outletNatlId, source, signal);
        return;
      }
      const profile = isMerchant(outletType)
        ? (await callOutletDetailsAPI(pressed, signal))?.merchantProfile
        : (await retailerDisDetailsApi(pressed, signal))?.marketViewRetailerProfile;
      if (profile?.length) setContent({...pressed, rows: getActorDataArray(profile, outlet)});
    });

  const callSummaryAPI = (shown: OutletDetails, useCase: string) =>
    loads.start(async ({signal, showLoader}) => {
      showLoader();
      const profile = (await callBusinessSummaryAPI({...shown, useCase}, signal))?.merchantProfile;
      if (!profile?.length) return;
      const figures = getUseCaseArray(profile);
      setContent({
        ...shown,
        rows: shown.rows.map(row => (row.value[1] === useCase ? {...row, useCase: figures} : row)),
      });
    });

  /** A reply that arrives later doesn't open the sheet again. */
  const onClose = () => {
    loads.stop();
    setContent(undefined);
  };

  return {open, outletSheet: {content, callSummaryAPI, onClose}};
}
