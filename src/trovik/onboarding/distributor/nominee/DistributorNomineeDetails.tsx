import {Screen} from '../../../../shared/ui/Screen';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';
import {FormDate, FormDropdown, FormField, FormFields} from '../../common/form/FormField';
import {AppButton} from '../../common/widgets/AppButton';
import {addressFields, nameField} from './nomineeForm';
import {useNomineeDetails} from './useNomineeDetails';

export function DistributorNomineeDetails({route}: ScreenProps<'distributorNomineeDetails'>) {
  const {form, relations, followPin, proceed} = useNomineeDetails(route.params);
  return (
    <Screen ground="card" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      <FormField form={form} {...nameField} />
      <FormDropdown form={form} name="nomineeRel" label={text.RELATIONSHIP} options={relations} />
      <FormDate form={form} name="dob" label={text.DATE_OF_BIRTH} pattern={text.DATE_FORMAT} />
      <FormFields form={form} fields={addressFields(followPin)} />
    </Screen>
  );
}
