// A current-account holder's self-service.
import type {Cases, Replies} from '../reply';

export const cases: Cases = [];

export const selfService: Replies = {};
