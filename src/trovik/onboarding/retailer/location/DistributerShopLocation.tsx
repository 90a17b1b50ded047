import {Screen} from '@/shared/ui/Screen';
import {Loader} from '@/trovik/core/overlays/Loader';
import {FormField} from '@/trovik/onboarding/common/form/FormField';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {RetailerNote} from '../RetailerNote';
import {locationFields} from './locationForm';
import {useShopLocation} from './useShopLocation';

/** Where the shop is, and which distributor it will belong to. */
export function DistributerShopLocation() {
  const {form, isCovered, proceed} = useShopLocation();
  return (
    <>
      <Screen ground="card" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
        <FormField form={form} {...locationFields.pincode} />
        <RetailerNote text={text.DISTRIBUTER_LOC_MSG} />
        <FormField form={form} {...locationFields.state} />
        <FormField form={form} {...locationFields.distNumber} />
        <RetailerNote text={text.DISTRIBUTER_NUMBER_MSG} />
      </Screen>
      {isCovered && <Loader status />}
    </>
  );
}
