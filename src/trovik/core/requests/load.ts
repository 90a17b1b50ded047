import {dispatch} from '../state/store';
import {type ApiCall, initiateAPICall} from './initiateAPICall';
import type {ServiceResponse} from './replies';

/**
 * Sends a call with the loader on, which goes off with the reply, before a waiting call switches it on again.
 * Gives the reply, or nothing after a failure, which the user has been told of.
 */
export async function load<Data>(
  call: ApiCall<Data>,
  send: typeof initiateAPICall<Data> = initiateAPICall,
): Promise<ServiceResponse<Data> | undefined> {
  dispatch.toggleLoader(true);
  const {end, reply} = await send({
    ...call,
    onSuccess: answer => {
      dispatch.toggleLoader(false);
      call.onSuccess?.(answer);
    },
  });
  return end === 'success' ? reply : undefined;
}
