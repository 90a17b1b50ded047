import {track} from '@/shared/track';
import {store} from '@/trovik/core/state/store';
import {Configs} from '../tables/Configs';
import {Err} from '../tables/Err';
import {URL} from '../tables/URL';
import {apiCall, type CaReply, isSuccess, type RequestEvents} from './apiCall';
import {contentHeaders} from './applicant';
import {randomNum} from './identifiers';

interface VaultReply extends Pick<CaReply, 'end' | 'meta'> {
  /** The customer's whole Aadhaar number or VID, after a success. Never put it into a store or a log. */
  uid?: string;
}

export async function getAadhaarVault({start, success}: RequestEvents): Promise<VaultReply> {
  const reply = await apiCall<{uid?: string | number}>({
    method: 'POST',
    path: URL.AADHAAR_VAULT,
    headers: contentHeaders,
    body: {
      requestId: randomNum,
      referenceKey: store.getState().caAadhaardocNumber,
      apiKey: Configs.CA_AADHAAR_VAULT,
    },
    start,
  });
  const {end, meta, data} = reply;
  if (!isSuccess(reply) || String(meta?.code) !== Err.CODE_1780 || !data?.uid) return {end, meta};
  if (success) track(success);
  return {end, meta, uid: String(data.uid)};
}
