import {onErrorHandler} from '../core/overlays/onErrorHandler';
import {OnboardingConst} from '../texts/OnboardingConst';

/** All but the shop is the retailer's own to change. */
export const showWhereToEdit = () =>
  onErrorHandler({message2: OnboardingConst.RETAILER_CAN_EDIT_THROUGH_QIX, type: OnboardingConst.INFO});
