// The market view.
import type {Replies} from '../reply';

export const marketView: Replies = {};
