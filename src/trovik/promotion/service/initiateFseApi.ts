// The client of the services that promote an agent to field sales executive (FSE).
import {frameLife} from '@/trovik/core/frameLife';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {exchange} from '@/trovik/core/requests/exchange';
import type {ToldOutcome} from '@/trovik/core/requests/outcome';
import {
  getAPITechnicalError,
  type ParallelRequest,
  toMessage,
  withErrors,
} from '@/trovik/core/requests/parallelRequests';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {sessionExpire} from '@/trovik/core/requests/sessionExpiry';
import {setJwtToken} from '@/trovik/core/session';
import {dispatch} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

/** Like `outcomeOfFseApi`, for a caller that only needs the reply. */
export const initiateFseApi = async <Data>(request: ParallelRequest) =>
  (await outcomeOfFseApi<Data>(request)).value;

/** The value is the whole reply. */
export async function outcomeOfFseApi<Data>(
  request: ParallelRequest,
): Promise<ToldOutcome<ServiceResponse<Data>>> {
  const life = frameLife();
  const exchanged = await exchange<Data>(async () => {
    const message = await toMessage(request);
    return life.aborted ? undefined : message;
  });
  if (life.aborted) return {end: 'stopped'};
  if (exchanged.end === 'answered' && exchanged.reply) return judge(exchanged.status, exchanged.reply);
  if (exchanged.end === 'unsent') {
    getAPITechnicalError();
    return {end: 'unsent'};
  }
  onErrorHandler({message2: MessageConst.SERVER_CONNECTION_FAILURE});
  return {end: 'lost'};
}

function refuse(message2: string): ToldOutcome<never> {
  onErrorHandler({message2});
  return {end: 'refused'};
}

function judge<Data>(status: number, reply: ServiceResponse<Data>): ToldOutcome<ServiceResponse<Data>> {
  const {meta} = reply;
  const code = String(meta?.code);
  const description = meta?.description ?? '';
  const isRefused = String(meta?.status) === '1';

  if (status !== 200) {
    if (isRefused) return refuse(withErrors(description, reply));
    onErrorHandler({message2: reply.message || reply.exp || MessageConst.SERVER_CONNECTION_FAILURE});
    return {end: status < 500 ? 'refused' : 'lost'};
  }
  if (meta?.status === '001' || (isRefused && code === OnboardingConst.SESSION_EXPIRE_CODE)) {
    sessionExpire(description);
    return {end: 'stopped'};
  }
  if (
    isRefused &&
    code === CommonConst.FSE_PINCODE_FAILURE_CODE &&
    description === CommonConst.FSE_INVALID_PINCODE_MSG
  ) {
    dispatch.showFseLocationFailurePopup(true);
    return {end: 'refused'};
  }
  if (isRefused) return refuse(withErrors(description, reply));
  if (meta?.token) setJwtToken(meta.token);
  if (String(meta?.status) === '0' && code === '7000') return refuse(description);
  return {end: 'accepted', value: {...reply, data: reply.data ?? ({id: 1} as Data)}};
}
