// A retailer's re-KYC and shop address, and the status of applications.
import type {Cases, Replies} from '../reply';

export const cases: Cases = [];

export const rekyc: Replies = {};
