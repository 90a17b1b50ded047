// Onboarding of current accounts.
import type {Cases, Replies} from '../reply';

export const cases: Cases = [];

export const currentAccount: Replies = {};
