// Onboarding and re-KYC of distributors.
import type {Cases, Replies} from '../reply';

export const cases: Cases = [];

export const distributor: Replies = {};
