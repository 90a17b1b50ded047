import {dispatch} from '../state/store';
import {type ApiCall, initiateAPICall} from './initiateAPICall';
import type {ToldOutcome} from './outcome';
import type {ServiceResponse} from './replies';

type ReadingCall<Data, Value> = ApiCall<Data, Value> & Required<Pick<ApiCall<Data, Value>, 'read'>>;

/** Shows the loader until the reply comes. */
export function outcomeUnderLoader<Data, Value>(
  {read, acceptNotFound, ...call}: ReadingCall<Data, Value>,
  send = initiateAPICall,
): Promise<ToldOutcome<Value>> {
  const afterLoader = (reader: typeof read) => (reply: ServiceResponse<Data>) => {
    dispatch.toggleLoader(false);
    return reader(reply);
  };
  dispatch.toggleLoader(true);
  return send({
    ...call,
    read: afterLoader(read),
    acceptNotFound: acceptNotFound && afterLoader(acceptNotFound),
  });
}

/**
 * Like `outcomeUnderLoader`, but returns what `read` returned, or nothing after a failure, which was shown to the user.
 */
export const callUnderLoader = async <Data, Value>(call: ReadingCall<Data, Value>, send = initiateAPICall) =>
  (await outcomeUnderLoader(call, send)).value;
