import {useRef} from 'react';
import type {ButtonHandle} from '@/shared/ui/Button';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {textInputLook} from '@/trovik/onboarding/common/widgets/theme';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {type StatusRoute, useNumberEntry} from './useNumberEntry';

/** Asks for the number whose application is to be looked up. */
function NumberEntry({label, next}: {label: string; next: StatusRoute}) {
  const {field, proceed} = useNumberEntry(next);
  const button = useRef<ButtonHandle>(null);
  return (
    <CardContainer footer={<AppButton ref={button} title={text.PROCEED} onPress={proceed} />}>
      <CustomTextInput label={label} look={textInputLook} {...field} submit={button} />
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
