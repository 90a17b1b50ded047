import {dispatch} from '../state/store';
import {type ApiCall, initiateAPICall, type Outcome} from './initiateAPICall';
import type {ServiceResponse} from './replies';

type LoadingCall<Data, Value> = ApiCall<Data, Value> & Required<Pick<ApiCall<Data, Value>, 'read'>>;

/** Sends a call with the loader on, which goes off with the reply. Tells how it has ended. */
export function loadForOutcome<Data, Value>(
  {read, acceptNotFound, ...call}: LoadingCall<Data, Value>,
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
export const load = async <Data, Value>(call: LoadingCall<Data, Value>, send = initiateAPICall) =>
  (await loadForOutcome(call, send)).value;
