import {NO_ANSWER} from '@/bbps/common/requests/clientOf';
import type {Life} from '@/bbps/common/shell/OpeningContext';
import type {BridgeResult} from '@/host/bankRequest';

/** Sends once the host has answered; nothing if it is silent, or answers of the next user. */
export const afterHost = <Answer, Reply>(
  asked: Promise<Answer>,
  life: Life,
  send: (answer: Answer) => Promise<BridgeResult<Reply>>,
): Promise<BridgeResult<Reply>> =>
  asked.then(
    answer => (life.aborted ? NO_ANSWER : send(answer)),
    () => NO_ANSWER,
  );
