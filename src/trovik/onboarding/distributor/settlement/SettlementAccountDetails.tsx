/*
 * Draws the settlement step: account type, name, number and its repetition, and the IFSC, with
 * Proceed below. The form object from `useSettlementAccount` is the shared state: the parts read
 * from it and write to it, while checking and saving stay in the hook. Only whether the IFSC
 * search is open is kept here.
 */
import {useState} from 'react';
import {Choice} from '@/shared/ui/Choice';
import {dismissKeyboard} from '@/shared/ui/dismissKeyboard';
import {FieldError} from '@/shared/ui/FieldError';
import {Link} from '@/shared/ui/Link';
import {Column, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {FormField, FormFields} from '@/trovik/onboarding/common/form/FormField';
import {type Form, useError, useValue} from '@/trovik/onboarding/common/form/form';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {DisclaimerView} from '@/trovik/onboarding/common/widgets/DisclaimerView';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {DistSearchIfsc} from './DistSearchIfsc';
import {accountFields, accountTypes, ifscField, type SettlementValues} from './settlementForm';
import {useSettlementAccount} from './useSettlementAccount';

/**
 * The callback given to `accountFields` runs when the re-entry field is edited. From then on an
 * empty field there is reported as missing and not as a mismatch.
 */
export function SettlementAccountDetails({route}: ScreenProps<'SettlementAccountDetails'>) {
  const {form, proceed} = useSettlementAccount(route.params);
  return (
    <Screen ground="card" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      <DisclaimerView title="" message={text.DISCLAIMER_SETTLEMENT} />
      <AccountType form={form} />
      <FormFields form={form} fields={accountFields(() => form.fill({awaitsRetyping: false}))} />
      <IfscField form={form} />
    </Screen>
  );
}

/**
 * The types are values and labels at once, so a saved type that equals none of them leaves all
 * radios unchecked.
 */
function AccountType({form}: {form: Form<SettlementValues>}) {
  const chosen = useValue(form, 'accountType');
  const error = useError(form, 'accountType');
  return (
    <Column gap={0}>
      <Txt size={12} tone="muted">
        {text.ACCOUNT_TYPE}
      </Txt>
      <Row gap={24} accessibilityRole="radiogroup" accessibilityLabel={text.ACCOUNT_TYPE}>
        {accountTypes.map(accountType => (
          <Choice
            key={accountType}
            kind="radio"
            label={accountType}
            checked={accountType === chosen}
            onPress={() => form.edit({accountType})}
          />
        ))}
      </Row>
      <FieldError text={error} />
    </Column>
  );
}

function IfscField({form}: {form: Form<SettlementValues>}) {
  const [isSearching, setSearching] = useState(false);
  const search = () => {
    dismissKeyboard();
    setSearching(true);
  };
  // Done and Close both end here. With no branch chosen, `ifsCode` is empty and wipes what the
  // field held.
  const take = (ifsCode: string) => {
    form.edit({ifsCode});
    setSearching(false);
  };
  return (
    <>
      <FormField form={form} {...ifscField} end={<Link title={text.SEARCH_IFSC} onPress={search} />} />
      {isSearching && <DistSearchIfsc onClick={take} />}
    </>
  );
}
