import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

/** All but the shop is the retailer's own to change. */
export const showWhereToEdit = () =>
  onErrorHandler({message2: OnboardingConst.RETAILER_CAN_EDIT_THROUGH_QIX, type: OnboardingConst.INFO});
