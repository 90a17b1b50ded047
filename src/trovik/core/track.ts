import {logEvent, logScreenView, setCollection} from '../../device/analytics';
import {idProdEnvironment} from './environment';

let collecting: Promise<void> | undefined;
const ready = () => {
  collecting ??= setCollection(idProdEnvironment);
  return collecting;
};

/** Logs an event by its name alone; nobody waits for the analytics client or minds its failure. */
export function track(event: string): void {
  ready()
    .then(() => logEvent(event))
    .catch(() => undefined);
}

export const trackScreen = (route: string): Promise<void> => ready().then(() => logScreenView(route));

/** Logs an event that is named after a text on the screen, within the 40 characters that a name may have. */
export function logFirebaseEvent(text: unknown, prefix = 'TVK_C_TM_', suffix = '_BUTTON'): void {
  if (typeof text !== 'string') return;
  const name = text
    .toUpperCase()
    .replace(/[\s_]+/g, '_')
    .replace(/^_|_$/g, '');
  if (!name) return;
  const room = Math.max(0, 40 - prefix.length - suffix.length);
  track(prefix + name.slice(0, room).replace(/_$/, '') + suffix);
}
