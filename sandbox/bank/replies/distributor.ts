// Onboarding and re-KYC of distributors.
import type {Replies} from '../reply';

export const distributor: Replies = {};
