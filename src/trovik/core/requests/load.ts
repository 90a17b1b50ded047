import {dispatch} from '../state/store';
import {type ApiCall, initiateAPICall} from './initiateAPICall';
import type {ServiceResponse} from './replies';

/**
 * Sends a call with the loader on, which goes off with the reply. Gives what `read` made of that, or nothing after a
 * failure, which the user has been told of.
 */
export async function load<Data, Value>(
  {read, acceptNotFound, ...call}: ApiCall<Data, Value> & Required<Pick<ApiCall<Data, Value>, 'read'>>,
  send = initiateAPICall,
): Promise<Value | undefined> {
  const uncovered = (reader: typeof read) => (reply: ServiceResponse<Data>) => {
    dispatch.toggleLoader(false);
    return reader(reply);
  };
  dispatch.toggleLoader(true);
  const {value} = await send({
    ...call,
    read: uncovered(read),
    acceptNotFound: acceptNotFound && uncovered(acceptNotFound),
  });
  return value;
}
