// The client of the services that promote an agent to field sales executive (FSE).
import {frameLife} from '@/trovik/core/frameLife';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {exchange} from '@/trovik/core/requests/exchange';
import {
  getAPITechnicalError,
  type HeadersAndBody,
  sessionExpire,
  withErrors,
} from '@/trovik/core/requests/parallelRequests';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {setJwtToken} from '@/trovik/core/session';
import {dispatch} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

interface Outcome<Data> {
  /** Missing after a failure, of which the user has been told. */
  reply?: ServiceResponse<Data>;
  /** Whether the bank itself has accepted or refused. */
  isAnswered: boolean;
}

/** Gives the whole reply, or nothing after a failure of which the user has been told. */
export const initiateFseApi = async <Data>(...request: Parameters<typeof outcomeOfFseApi>) =>
  (await outcomeOfFseApi<Data>(...request)).reply;

export async function outcomeOfFseApi<Data>(
  method: 'GET' | 'POST',
  url: string,
  build: () => Promise<HeadersAndBody>,
): Promise<Outcome<Data>> {
  const life = frameLife();
  const exchanged = await exchange<Data>(async () => {
    const [headers, body] = await build();
    return life.aborted ? undefined : {method, url, headers, body};
  });
  if (life.aborted) return {isAnswered: false};
  if (exchanged.end === 'answered' && exchanged.reply) {
    const {status, reply} = exchanged;
    return {reply: judge(status, reply), isAnswered: status < 500 || isRefusal(reply)};
  }
  if (exchanged.end === 'unsent') getAPITechnicalError();
  else onErrorHandler({message2: MessageConst.SERVER_CONNECTION_FAILURE});
  return {isAnswered: false};
}

const isRefusal = ({meta}: ServiceResponse) => String(meta?.status) === '1';

function judge<Data>(status: number, reply: ServiceResponse<Data>): ServiceResponse<Data> | undefined {
  const {meta} = reply;
  const code = String(meta?.code);
  const description = meta?.description ?? '';
  const refused = isRefusal(reply);

  if (status !== 200) {
    const message = reply.message || reply.exp || MessageConst.SERVER_CONNECTION_FAILURE;
    onErrorHandler({message2: refused ? withErrors(description, reply) : message});
  } else if (
    refused &&
    code === CommonConst.FSE_PINCODE_FAILURE_CODE &&
    description === CommonConst.FSE_INVALID_PINCODE_MSG
  ) {
    dispatch.showFseLocationFailurePopup(true);
  } else if (meta?.status === '001' || (refused && code === OnboardingConst.SESSION_EXPIRE_CODE)) {
    sessionExpire(description);
  } else if (refused) {
    onErrorHandler({message2: withErrors(description, reply)});
  } else {
    if (meta?.token) setJwtToken(meta.token);
    if (String(meta?.status) === '0' && code === '7000') onErrorHandler({message2: description});
    else return {...reply, data: reply.data ?? ({id: 1} as Data)};
  }
  return undefined;
}
