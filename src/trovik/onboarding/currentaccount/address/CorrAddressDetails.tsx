import {StyleSheet} from 'react-native';
import {Column, Divider} from '@/shared/ui/layout';
import {Star, Txt} from '@/shared/ui/Txt';
import type {CorrAddressBody} from '@/trovik/core/state/areas/currentAccountDetails';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {type Form, useValue} from '@/trovik/onboarding/common/form/form';
import {StepConsentList} from '../common/consents/StepConsentList';
import {TextField} from '../common/details/fields';
import {RequestError} from '../common/details/RequestError';
import {Warning} from '../common/details/Warning';
import {Cont} from '../common/tables/Cont';
import {ProceedButton} from '../common/widgets/ProceedButton';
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
        <ShopAddressField form={form} onChange={step.editShopAddress} />
      )}
      <Warning text={step.asksForAddress && Cont.add1ErrorMsg} />
      <PlaceFields form={form} onEdit={foot.hideRequestError} />
      <ShopPhotoCard photos={step.photos} onTake={foot.hideRequestError} />
      {foot.consents.list.length > 0 && <Divider />}
      <StepConsentList consents={foot.consents} />
      <RequestError foot={foot} />
    </CardContainer>
  );
}

function ShopAddressField(field: {form: Form<CorrAddressBody>; onChange: (text: string) => void}) {
  const isEmpty = !useValue(field.form, 'line1');
  return (
    <TextField
      {...field}
      name="line1"
      label={Cont.CORR_SHOP_ADDRESS_1}
      required
      placeholder={Cont.shopAddPlaceHolder}
      inputStyle={isEmpty && styles.placeholder}
      maxLength={50}
    />
  );
}

// In the field's own text size the placeholder would be wider than a small phone.
const styles = StyleSheet.create({placeholder: {fontSize: 12}});
