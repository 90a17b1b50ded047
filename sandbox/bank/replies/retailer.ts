// Onboarding of retailers.
import type {Replies} from '../reply';

export const retailer: Replies = {};
