import type {PreviewHost} from './run';

/** The window in the phone's frame. It has no host while it loads. */
export const phoneWindow = () => window.frames[0] as (Window & {host?: PreviewHost}) | undefined;
