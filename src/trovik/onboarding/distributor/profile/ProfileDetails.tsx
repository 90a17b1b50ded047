import {Empty} from '@/shared/ui/Empty';
import {Divider} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {FormDropdown} from '@/trovik/onboarding/common/form/FormField';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {EmailField, MobileField} from './ContactFields';
import {Identity} from './Identity';
import {SourceOfIncome} from './SourceOfIncome';
import {useProfileDetails} from './useProfileDetails';

export function ProfileDetails({route}: ScreenProps<'profileDetails'>) {
  const {form, lists, hasFailed, email, mobile, proceed} = useProfileDetails(route.params);
  return (
    <Screen ground="card" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      {hasFailed && <Empty text={text.NO_DATA_FOUND} />}
      {lists && (
        <>
          <Identity form={form} />
          <Divider />
          <EmailField form={form} contact={email} />
          <MobileField form={form} contact={mobile} />
          <FormDropdown
            form={form}
            name="language"
            label={text.LANGUAGE}
            required
            options={lists.language ?? []}
          />
          <FormDropdown
            form={form}
            name="natureOfBusiness"
            label={text.NATURE_OF_BUSSINESS}
            required
            options={lists.natureOfBusiness ?? []}
          />
          <SourceOfIncome form={form} options={lists.sourceOfIncome ?? []} />
          <FormDropdown
            form={form}
            name="educationQualification"
            label={text.EDUCATION_QUALIFICATION}
            required
            options={lists.educationQualification ?? []}
          />
        </>
      )}
    </Screen>
  );
}
