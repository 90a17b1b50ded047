import type {WayBack} from '@/shared/ui/Boundary';
import {endSession} from '@/trovik/core/session';

/** The way out if a part of the app can't be drawn and there is no screen to go back to: after a new sign-in all is loaded again. */
export const toSignIn: WayBack = {title: 'Log in again', go: endSession};
