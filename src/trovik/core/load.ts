import {type ApiCall, initiateAPICall} from './initiateAPICall';
import type {ServiceResponse} from './replies';
import {actions} from './state';
import {store} from './store';

/**
 * Sends a call with the loader on, which goes off with the reply, before a waiting call switches it on again.
 * Gives the reply, or nothing after a failure, which the user has been told of.
 */
export async function load<Data>(
  call: ApiCall<Data>,
  send: typeof initiateAPICall<Data> = initiateAPICall,
): Promise<ServiceResponse<Data> | undefined> {
  store.dispatch(actions.toggleLoader(true));
  const {end, reply} = await send({
    ...call,
    onSuccess: answer => {
      store.dispatch(actions.toggleLoader(false));
      call.onSuccess?.(answer);
    },
  });
  return end === 'success' ? reply : undefined;
}
