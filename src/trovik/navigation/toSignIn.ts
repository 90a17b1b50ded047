import type {WayBack} from '@/shared/ui/Boundary';
import {endSession} from '@/trovik/core/session';

/** The way out where nothing lies behind what has failed: a new sign-in fetches everything anew. */
export const toSignIn: WayBack = {title: 'Log in again', go: endSession};
