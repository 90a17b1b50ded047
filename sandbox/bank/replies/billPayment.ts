// Bill payment, in both editions.
import type {Replies} from '../reply';

export const billPayment: Replies = {};
