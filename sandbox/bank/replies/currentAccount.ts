// Onboarding of current accounts.
import type {Replies} from '../reply';

export const currentAccount: Replies = {};
