/*
 * Draws the edit of a stored business profile with the step's card and inputs, but without its
 * warnings or locked nature.
 */
import {BusinessCard} from './BusinessCard';
import {BusinessFields} from './BusinessFields';
import {useEditBusinessDetails} from './useEditBusinessDetails';

export function EditBusinessDeatils() {
  const {business, isBusy, onProceedClickHandler} = useEditBusinessDetails();
  return (
    <BusinessCard foot={business.foot} isBusy={isBusy} onProceed={onProceedClickHandler}>
      <BusinessFields business={business} />
    </BusinessCard>
  );
}
