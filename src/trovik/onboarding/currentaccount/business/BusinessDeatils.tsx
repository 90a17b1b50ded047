/*
 * Draws the first pass through the business profile, with the state from `useBusinessDetails` and
 * the inputs inside the shared card. Once a press has only warned, `ScrollToEdge` is mounted for
 * the top edge.
 */
import {ScrollToEdge} from '@/shared/ui/ScrollToEdge';
import {BusinessCard} from './BusinessCard';
import {BusinessFields} from './BusinessFields';
import {useBusinessDetails} from './useBusinessDetails';

export function BusinessDeatils() {
  const {business, isBusy, isNatureLocked, isWarned, onNatureChosen, onProceedClickHandler} =
    useBusinessDetails();
  return (
    <BusinessCard foot={business.foot} isBusy={isBusy} onProceed={onProceedClickHandler}>
      {isWarned && <ScrollToEdge edge="top" />}
      <BusinessFields
        business={business}
        warns
        isNatureLocked={isNatureLocked}
        onNatureChosen={onNatureChosen}
      />
    </BusinessCard>
  );
}
