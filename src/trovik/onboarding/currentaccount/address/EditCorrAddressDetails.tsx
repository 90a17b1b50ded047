import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {StepConsentList} from '../common/consents/StepConsentList';
import {TextField} from '../common/details/fields';
import {RequestError} from '../common/details/RequestError';
import {Cont} from '../common/tables/Cont';
import {ProceedButton} from '../common/widgets/ProceedButton';
import {PlaceFields} from './PlaceFields';
import {useEditCorrAddress} from './useEditCorrAddress';

export function EditCorrAddressDetails() {
  const {form, foot, isBusy, onProceedClickHandler} = useEditCorrAddress();
  return (
    <CardContainer footer={<ProceedButton disabled={isBusy} onPress={onProceedClickHandler} />}>
      <TextField form={form} name="line1" label={Cont.CORR_SHOP_ADDRESS_1} required maxLength={50} />
      <PlaceFields form={form} />
      {/* The code belongs to the error of the address request, so it isn't shown here. */}
      <StepConsentList consents={{...foot.consents, code: undefined}} />
      <RequestError foot={foot} />
    </CardContainer>
  );
}
