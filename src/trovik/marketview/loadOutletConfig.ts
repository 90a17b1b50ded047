import {dispatch} from '@/trovik/core/state/store';
import {type ConfigQuery, callOutletConfigAPI, initRetailerConfigApiCall} from './marketViewRequests';
import {getKilometerArray, getKilometerArrayRet} from './marketViewRows';
import {isMerchant} from './outletTypes';
import type {Load} from './useLoads';

/** The configuration of an outlet type, with the first of its radii in metres: without one nothing is searched. */
export async function loadOutletConfig(query: ConfigQuery, load: Load) {
  const forMerchants = isMerchant(query.outletType);
  const config = await (forMerchants ? callOutletConfigAPI : initRetailerConfigApiCall)(query, load);
  if (!config) {
    if (!forMerchants && !load.signal.aborted) dispatch.showCustomBottomSheet(false);
    return undefined;
  }
  const radii = (forMerchants ? getKilometerArray : getKilometerArrayRet)(config.radiusDropDown ?? {});
  return {...config, firstRadius: radii.at(0)?.key};
}
