// Consents and error texts of the steps between the e-KYC and the review.
import type {Contents} from './content';

export const detailContents: Contents = {consents: {}, errors: {}};
