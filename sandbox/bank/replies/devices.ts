// Sound boxes: orders, scans and stock.
import type {Cases, Replies} from '../reply';

export const cases: Cases = [];

export const devices: Replies = {};
