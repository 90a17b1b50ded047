import {dispatch} from '../state/store';
import {type ApiCall, initiateAPICall, type Outcome} from './initiateAPICall';
import type {ServiceResponse} from './replies';

type ReadingCall<Data, Value> = ApiCall<Data, Value> & Required<Pick<ApiCall<Data, Value>, 'read'>>;

/** Shows the loader until the reply comes. Gives how the call has ended. */
export function outcomeUnderLoader<Data, Value>(
  {read, acceptNotFound, ...call}: ReadingCall<Data, Value>,
  send = initiateAPICall,
): Promise<Outcome<Value>> {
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
 * Like `outcomeUnderLoader`, but gives what `read` returned, or nothing after a failure, which was shown to the user.
 */
export const callUnderLoader = async <Data, Value>(call: ReadingCall<Data, Value>, send = initiateAPICall) =>
  (await outcomeUnderLoader(call, send)).value;
