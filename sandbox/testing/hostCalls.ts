// For tests: what host and phone were told.
import {calls} from '../host/answers';

/** The arguments of each call of this operation. */
export const callsOf = (name: string) => calls.filter(call => call.name === name).map(({args}) => args);

const firstArguments = (name: string) => callsOf(name).map(([first]) => first);

export const eventsLogged = () => firstArguments('device.event');

export const toasts = () => firstArguments('device.toast');

export const openedLinks = () => firstArguments('device.link');
