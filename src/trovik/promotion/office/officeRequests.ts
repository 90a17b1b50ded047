import {randomKeyGenerator} from '../../../shared/requests/random';
import {exactPosition} from '../../core/requests/onboardingRequests';
import type {FseCircle} from '../../core/state/areas/promotion';
import {CommonConst} from '../../texts/CommonConst';
import {deviceHeaders} from '../service/fseHeaders';
import {getFseOnbApiUrl} from '../service/getFseOnbApiUrl';
import {initiateFseApi} from '../service/initiateFseApi';

/** City and state of a pin code. */
export async function getCircleDetails(pincode: string): Promise<FseCircle | undefined> {
  const reply = await initiateFseApi<FseCircle>(
    'GET',
    getFseOnbApiUrl('GET_CIRCLE_DETAILS') + pincode,
    async () => [
      deviceHeaders({apptype: CommonConst.PRM, feSessionId: randomKeyGenerator()}, exactPosition()),
    ],
  );
  return reply && {city: reply.data?.city, state: reply.data?.state};
}
