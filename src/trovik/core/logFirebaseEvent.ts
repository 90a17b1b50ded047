import {track} from '@/shared/track';
import {CommonConst} from '@/trovik/texts/CommonConst';

/** Logs an event that is named after a text on the screen. The name is cut to the 40 characters that are allowed. */
export function logFirebaseEvent(
  text: unknown,
  prefix = CommonConst.TVK_C_TM,
  suffix = CommonConst.BUTTON,
): void {
  if (typeof text !== 'string') return;
  const name = text
    .toUpperCase()
    .replace(/[\s_]+/g, '_')
    .replace(/^_|_$/g, '');
  if (!name) return;
  const room = Math.max(0, 40 - prefix.length - suffix.length);
  track(prefix + name.slice(0, room).replace(/_$/, '') + suffix);
}
