import {type ApiCall, initiateAPICall} from './initiateAPICall';

type ReadingCall<Data, Value> = ApiCall<Data, Value> & Required<Pick<ApiCall<Data, Value>, 'read'>>;

/** Returns what `read` returned, or nothing after a failure, which was shown to the user. */
export const callOrTell = async <Data, Value>(call: ReadingCall<Data, Value>, send = initiateAPICall) =>
  (await send(call)).value;
