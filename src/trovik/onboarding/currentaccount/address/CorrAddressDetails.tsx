import {Column, Divider} from '../../../../shared/ui/layout';
import {Star, Txt} from '../../../../shared/ui/Txt';
import {CardContainer} from '../../common/widgets/CardContainer';
import {TextField} from '../details/fields';
import {ProceedButton} from '../details/ProceedButton';
import {ConsentBlock, RequestError} from '../details/StepFootParts';
import {Warning} from '../details/Warning';
import {Cont} from '../tables/Cont';
import {PlaceFields} from './PlaceFields';
import {ShopPhotoCard} from './ShopPhotoCard';
import {useCorrAddress} from './useCorrAddress';

export function CorrAddressDetails() {
  const step = useCorrAddress();
  const {form, foot, businessAddress} = step;
  return (
    <CardContainer
      footer={<ProceedButton disabled={!step.mayProceed} onPress={step.onProceedClickHandler} />}
    >
      {businessAddress ? (
        <Column gap={0}>
          <Txt size={12} tone="muted">
            {Cont.CORR_SHOP_ADDRESS_1}
            <Star />
          </Txt>
          <Txt weight="medium" numberOfLines={1}>
            {businessAddress}
          </Txt>
        </Column>
      ) : (
        <TextField
          form={form}
          name="line1"
          label={Cont.CORR_SHOP_ADDRESS_1}
          required
          placeholder={Cont.shopAddPlaceHolder}
          maxLength={50}
          onChange={step.editShopAddress}
        />
      )}
      <Warning text={step.asksForAddress && Cont.add1ErrorMsg} />
      <PlaceFields form={form} onEdit={foot.hideRequestError} />
      <ShopPhotoCard photos={step.photos} onTake={foot.hideRequestError} />
      {foot.consents.length > 0 && <Divider />}
      <ConsentBlock foot={foot} />
      <RequestError foot={foot} />
    </CardContainer>
  );
}
