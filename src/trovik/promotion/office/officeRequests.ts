import {randomKeyGenerator} from '@/shared/requests/random';
import {exactPosition} from '@/trovik/core/requests/parallelRequests';
import type {FseCircle} from '@/trovik/core/state/areas/promotion';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {deviceHeaders} from '../service/fseHeaders';
import {getFseOnbApiUrl} from '../service/getFseOnbApiUrl';
import {outcomeOfFseApi} from '../service/initiateFseApi';

/** City and state of a pin code: "unknown" if the bank refuses it, and nothing if no answer came. */
export async function getCircleDetails(pincode: string): Promise<FseCircle | 'unknown' | undefined> {
  const {reply, isAnswered} = await outcomeOfFseApi<FseCircle>(
    'GET',
    getFseOnbApiUrl('GET_CIRCLE_DETAILS') + pincode,
    async () => [
      deviceHeaders({apptype: CommonConst.PRM, feSessionId: randomKeyGenerator()}, exactPosition()),
    ],
  );
  if (!reply) return isAnswered ? 'unknown' : undefined;
  return {city: reply.data?.city, state: reply.data?.state};
}
