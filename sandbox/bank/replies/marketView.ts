// The market view.
import type {Cases, Replies} from '../reply';

export const cases: Cases = [];

export const marketView: Replies = {};
