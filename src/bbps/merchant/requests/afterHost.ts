import type {BridgeResult} from '../../../host/bankRequest';
import {NO_ANSWER} from '../../common/requests/clientOf';

/** Sends once the host has answered; nothing if it is silent. */
export const afterHost = <Answer, Reply>(
  asked: Promise<Answer>,
  send: (answer: Answer) => Promise<BridgeResult<Reply>>,
): Promise<BridgeResult<Reply>> => asked.then(send, () => NO_ANSWER);
