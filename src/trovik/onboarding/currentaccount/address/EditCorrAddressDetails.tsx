import {CardContainer} from '../../common/widgets/CardContainer';
import {TextField} from '../details/fields';
import {ProceedButton} from '../details/ProceedButton';
import {ConsentBlock, RequestError} from '../details/StepFootParts';
import {Cont} from '../tables/Cont';
import {PlaceFields} from './PlaceFields';
import {useEditCorrAddress} from './useEditCorrAddress';

export function EditCorrAddressDetails() {
  const {form, foot, isBusy, onProceedClickHandler} = useEditCorrAddress();
  return (
    <CardContainer footer={<ProceedButton disabled={isBusy} onPress={onProceedClickHandler} />}>
      <TextField form={form} name="line1" label={Cont.CORR_SHOP_ADDRESS_1} required maxLength={50} />
      <PlaceFields form={form} />
      {/* The code belongs to the address request alone. */}
      <ConsentBlock foot={{...foot, code: undefined}} />
      <RequestError foot={foot} />
    </CardContainer>
  );
}
