import type {WayBack} from '@/shared/ui/Boundary';
import {endSession} from '@/trovik/core/session';

/** The way out when there is no screen to go back to. A new sign-in loads everything again. */
export const toSignIn: WayBack = {title: 'Log in again', go: endSession};
