import {NO_ANSWER} from '@/bbps/common/requests/clientOf';
import type {Life} from '@/bbps/common/shell/OpeningContext';
import type {BridgeResult} from '@/host/bankRequest';

/** Sends a request once the host has answered. If the host is silent, or `life` is over by then, nothing is sent. */
export const afterHost = <Answer, Reply>(
  asked: Promise<Answer>,
  life: Life,
  send: (answer: Answer) => Promise<BridgeResult<Reply>>,
): Promise<BridgeResult<Reply>> =>
  asked.then(
    answer => (life.aborted ? NO_ANSWER : send(answer)),
    () => NO_ANSWER,
  );
