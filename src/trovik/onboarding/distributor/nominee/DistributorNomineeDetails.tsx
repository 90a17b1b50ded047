import {Screen} from '@/shared/ui/Screen';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {FormDate, FormDropdown, FormField, FormFields} from '@/trovik/onboarding/common/form/FormField';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {addressFields, nameField} from './nomineeForm';
import {useNomineeDetails} from './useNomineeDetails';

export function DistributorNomineeDetails({route}: ScreenProps<'distributorNomineeDetails'>) {
  const {form, relations, onPinEdit, proceed} = useNomineeDetails(route.params);
  return (
    <Screen ground="card" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      <FormField form={form} {...nameField} />
      <FormDropdown form={form} name="nomineeRel" label={text.RELATIONSHIP} options={relations} />
      <FormDate form={form} name="dob" label={text.DATE_OF_BIRTH} pattern={text.DATE_FORMAT} />
      <FormFields form={form} fields={addressFields(onPinEdit)} />
    </Screen>
  );
}
