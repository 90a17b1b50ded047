// Sound boxes: orders, scans and stock.
import type {Replies} from '../reply';

export const devices: Replies = {};
