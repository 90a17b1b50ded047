import {closeSheet} from '@/trovik/core/overlays/bottomSheet';
import {type ConfigQuery, callOutletConfigAPI, initRetailerConfigApiCall} from './marketViewRequests';
import {getKilometerArray, getKilometerArrayRet} from './marketViewRows';
import {isMerchant} from './outletTypes';

/** Loads the configuration of an outlet type, with its first radius in metres. Without a radius nothing is searched. */
export async function loadOutletConfig(query: ConfigQuery, signal: AbortSignal) {
  const forMerchants = isMerchant(query.outletType);
  const config = await (forMerchants ? callOutletConfigAPI : initRetailerConfigApiCall)(query, signal);
  if (!config) {
    if (!forMerchants && !signal.aborted) closeSheet();
    return undefined;
  }
  const radii = (forMerchants ? getKilometerArray : getKilometerArrayRet)(config.radiusDropDown ?? {});
  return {...config, firstRadius: radii.at(0)?.key};
}
