import {randomKeyGenerator} from '@/shared/requests/random';
import {exactPosition} from '@/trovik/core/requests/parallelRequests';
import type {FseCircle} from '@/trovik/core/state/areas/promotion';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {deviceHeaders} from '../service/fseHeaders';
import {getFseOnbApiUrl} from '../service/getFseOnbApiUrl';
import {outcomeOfFseApi} from '../service/initiateFseApi';

/** City and state of a pin code: "unknown" if the bank doesn't tell them, and nothing if it should be asked again. */
export async function getCircleDetails(pincode: string): Promise<FseCircle | 'unknown' | undefined> {
  const {end, value} = await outcomeOfFseApi<FseCircle>({
    url: getFseOnbApiUrl('GET_CIRCLE_DETAILS') + pincode,
    headers: () =>
      deviceHeaders({apptype: CommonConst.PRM, feSessionId: randomKeyGenerator()}, exactPosition()),
  });
  if (end === 'refused' || end === 'stopped') return 'unknown';
  return value && {city: value.data?.city, state: value.data?.state};
}
