// A retailer's re-KYC and shop address, and the status of applications.
import type {Replies} from '../reply';

export const rekyc: Replies = {};
