// The one request of bill payment that doesn't go through the host's network bridge.

import type {Life} from '@/bbps/common/shell/OpeningContext';
import {aesGcmEncrypt, getIsProduction} from '@/host/RNVTMUtilityBridgeRetailer';
import {settings} from '@/settings';
import {recordsIn} from '@/shared/asSent';
import {formText} from '@/shared/requests/formText';
import {send} from '@/shared/requests/http';
import {Constants} from '../Constants';

interface UiConfigEntry {
  key: 'BBPS_ASSURED_LOGO' | 'BBPS_CONNECT_LOGO';
  /** Holds the picture's address. */
  value?: {value?: string};
}

const uiConfigProdURL = `https://${settings.hosts.retailerApp}/Retailer/utl/frontend/v1/ui-configs/load`;
const uiConfigSITURL = `https://${settings.hosts.retailerAppTest}:5050/ret172/utl/frontend/v1/ui-configs/load`;

const wanted = {
  keys: ['BBPS_ASSURED_LOGO', 'BBPS_CONNECT_LOGO'],
  channel: Constants.channel,
  useCase: 'BBPS_RECHARGES',
};

export async function loadUiConfig(life: Life): Promise<UiConfigEntry[]> {
  const {production} = await getIsProduction();
  const body = formText(await aesGcmEncrypt(JSON.stringify(wanted)));
  if (life.aborted) return [];
  const {text} = await send({
    url: production === true ? uiConfigProdURL : uiConfigSITURL,
    // The service wants this type, though the body is a form text.
    headers: {'Content-Type': 'application/json'},
    body,
  });
  return recordsIn(JSON.parse(text).data);
}
