// Bill payment, in both editions.
import type {Cases, Replies} from '../reply';

export const cases: Cases = [];

export const billPayment: Replies = {};
