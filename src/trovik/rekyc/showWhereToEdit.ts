import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

/** Only the shop can be edited here. This says where the retailer can change everything else. */
export const showWhereToEdit = () =>
  onErrorHandler({message2: OnboardingConst.RETAILER_CAN_EDIT_THROUGH_QIX, type: OnboardingConst.INFO});
