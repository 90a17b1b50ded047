// A current-account holder's self-service.
import type {Replies} from '../reply';

export const selfService: Replies = {};
