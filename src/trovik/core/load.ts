import {type ApiCall, initiateAPICall} from './initiateAPICall';
import {actions} from './state';
import {store} from './store';

/**
 * Sends a call with the loader on, which goes off with the reply, before a waiting call switches it on again.
 * Gives nothing after a failure, which the user has been told of.
 */
export async function load<Data>(
  call: Omit<ApiCall<Data>, 'onSuccess'>,
  send: typeof initiateAPICall<Data> = initiateAPICall,
) {
  store.dispatch(actions.toggleLoader(true));
  const {end, reply} = await send({
    ...call,
    onSuccess: () => store.dispatch(actions.toggleLoader(false)),
  });
  return end === 'success' ? reply : undefined;
}
