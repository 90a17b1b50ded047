import {track} from '@/shared/track';
import {store} from '@/trovik/core/state/store';
import {Configs} from '../tables/Configs';
import {Err} from '../tables/Err';
import {URL} from '../tables/URL';
import {apiCall, type CaReply, type RequestEvents} from './apiCall';
import {contentHeaders} from './applicant';
import {randomNum} from './identifiers';

interface VaultReply extends Pick<CaReply, 'end'> {
  /** The customer's whole Aadhaar number or VID, if accepted. Never put it into a store or a log. */
  uid?: string;
}

export async function getAadhaarVault({start, success}: RequestEvents): Promise<VaultReply> {
  const {end, meta, data} = await apiCall<{uid?: string | number}>({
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
  if (end !== 'accepted') return {end};
  if (String(meta?.code) !== Err.CODE_1780 || !data?.uid) return {end: 'refused'};
  if (success) track(success);
  return {end, uid: String(data.uid)};
}
