// Consents and error texts of the steps from the review on.
import type {Contents} from './content';

export const closingContents: Contents = {consents: {}, errors: {}};
