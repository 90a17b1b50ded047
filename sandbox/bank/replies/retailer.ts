// Onboarding of retailers.
import type {Cases, Replies} from '../reply';

export const cases: Cases = [];

export const retailer: Replies = {};
