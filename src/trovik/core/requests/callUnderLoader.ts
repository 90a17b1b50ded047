import {dispatch} from '../state/store';
import {type ApiCall, initiateAPICall, type Outcome} from './initiateAPICall';
import type {ServiceResponse} from './replies';

type ReadingCall<Data, Value> = ApiCall<Data, Value> & Required<Pick<ApiCall<Data, Value>, 'read'>>;

/** Sends a call with the loader on, which goes off with the reply. Tells how it has ended. */
export function outcomeUnderLoader<Data, Value>(
  {read, acceptNotFound, ...call}: ReadingCall<Data, Value>,
  send = initiateAPICall,
): Promise<Outcome<Value>> {
  const uncovered = (reader: typeof read) => (reply: ServiceResponse<Data>) => {
    dispatch.toggleLoader(false);
    return reader(reply);
  };
  dispatch.toggleLoader(true);
  return send({
    ...call,
    read: uncovered(read),
    acceptNotFound: acceptNotFound && uncovered(acceptNotFound),
  });
}

/** Gives what `read` made of the reply, or nothing after a failure, which the user has been told of. */
export const callUnderLoader = async <Data, Value>(call: ReadingCall<Data, Value>, send = initiateAPICall) =>
  (await outcomeUnderLoader(call, send)).value;
