import {Divider} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {PlaceDetails} from '@/trovik/onboarding/common/address/PlaceDetails';
import {PhotoCriteria} from '@/trovik/onboarding/common/documents/PhotoCriteria';
import {FormDropdown, FormField} from '@/trovik/onboarding/common/form/FormField';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {ShopPhotos} from './ShopPhotos';
import type {ShopStep} from './useShopForm';

interface Props {
  step: ShopStep;
  /** Looks the address up again. Without it there is no "Retry". */
  onRetry?: () => void;
}

export function ShopForm({step, onRetry}: Props) {
  const {form, fields, lists, proceed} = step;
  const keepId = ({option}: OptionRow) => form.edit({natureOfBusinessId: option});
  return (
    <Screen ground="card" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      {fields.map(({list, missing, ...field}) =>
        list ? (
          <FormDropdown
            key={field.name}
            {...field}
            form={form}
            required={!!missing}
            options={lists[list] ?? []}
            onChoose={list === 'natureOfBusiness' ? keepId : undefined}
          />
        ) : (
          <FormField key={field.name} {...field} form={form} required={!!missing} />
        ),
      )}
      <PlaceDetails form={form} pin="pinCode" onRetry={onRetry} />
      <Divider />
      <ShopPhotos step={step} />
      <Divider />
      <PhotoCriteria title={text.GUIDELINE_SHOP_PHOTO} />
    </Screen>
  );
}
