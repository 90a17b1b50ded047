import {poll} from '@/shared/requests/poll';
import {listOf} from '@/trovik/core/requests/replies';
import {currentApplication} from '../application';
import type {SlabReply} from '../income/incomeRequests';
import {get, getStaticData} from '../retailerRequests';

export async function getSlabDescriptions(signal: AbortSignal) {
  const data = await getStaticData<SlabReply>(['incomeSlabDetails'], 'application/json', signal);
  return data && {slabs: listOf(data.incomeSlab)};
}

type Amount = number | string;

/** Asks until the server has calculated the charge. If it never does, the charge is 0. */
export function awaitCharge(count: {replies: number}, signal: AbortSignal) {
  const {appId, mobileNo} = currentApplication();
  return poll<{charge?: Amount | null}, Amount>({
    read: () =>
      get('RET_GET_RET_CHARGE_AMOUNT', {suffix: `appId/${appId}`, headers: {mobilenumber: mobileNo}, signal}),
    decide: ({charge}) => charge ?? undefined,
    limit: 10,
    giveUp: () => 0,
    pause: () => 3000,
    count,
    signal,
  });
}
