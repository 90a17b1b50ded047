import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {CardContainer} from '@/trovik/onboarding/common/widgets/CardContainer';
import {CustomTextInput} from '@/trovik/onboarding/common/widgets/CustomTextInput';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {type StatusRoute, useNumberEntry} from './useNumberEntry';

/** Asks for the number whose application is to be looked up. */
function NumberEntry({label, next}: {label: string; next: StatusRoute}) {
  const {field, proceed} = useNumberEntry(next);
  return (
    <CardContainer footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      <CustomTextInput label={label} {...field} />
    </CardContainer>
  );
}

export const PostOnboardingLogin = () => (
  <NumberEntry label={text.ENTER_DISTRIBUTOR_MOBILE_NUMBER} next="postOnboardingDetail" />
);

export const RetailerShopUpdateLogin = () => (
  <NumberEntry label={text.ENTER_RETAILER_MOBILE_NUMBER} next="postShopUpdate" />
);

export const RetailerRekycLogin = () => (
  <NumberEntry label={text.ENTER_RETAILER_MOBILE_NUMBER} next="postRekycSummary" />
);
