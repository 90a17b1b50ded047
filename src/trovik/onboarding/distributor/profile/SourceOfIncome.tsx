import {useState} from 'react';
import {ButtonRow} from '@/shared/ui/Button';
import {OptionSheet} from '@/shared/ui/OptionSheet';
import {PickerField} from '@/shared/ui/PickerField';
import {type Form, useError, useValue} from '@/trovik/onboarding/common/form/form';
import {AppButton, AppButtonGray} from '@/trovik/onboarding/common/widgets/AppButton';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {fieldLook} from '@/trovik/onboarding/common/widgets/theme';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {INCOME_SEPARATOR, type Profile} from './profileForm';

/** Several may be chosen. The marks count however the sheet is left. */
export function SourceOfIncome({form, options}: {form: Form<Profile>; options: OptionRow[]}) {
  const [isOpen, setOpen] = useState(false);
  const joined = useValue(form, 'sourceOfIncome');
  const error = useError(form, 'sourceOfIncome');
  const sources = options.map(({value}) => value);
  const close = () => setOpen(false);

  // A source may have the separator in its own name.
  const isMarked = (source: string) =>
    `${INCOME_SEPARATOR}${joined}${INCOME_SEPARATOR}`.includes(
      `${INCOME_SEPARATOR}${source}${INCOME_SEPARATOR}`,
    );

  const mark = (marked: string[]) =>
    form.edit({sourceOfIncome: sources.filter(source => marked.includes(source)).join(INCOME_SEPARATOR)});

  return (
    <>
      <PickerField
        label={text.SOURCE_OF_INCOME}
        required
        text={joined}
        placeholder={text.SELECT}
        error={error}
        look={fieldLook}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <OptionSheet
          title={text.SOURCE_OF_INCOME}
          marks="checkbox"
          options={sources.map(value => ({value, label: value}))}
          selected={sources.filter(isMarked)}
          emptyText={text.NO_DATA_FOUND}
          onSelect={(_, marked) => mark(marked)}
          onClose={close}
          buttons={() => (
            <ButtonRow>
              <AppButtonGray title={text.CLOSE} onPress={close} />
              <AppButton title={text.UPDATE} onPress={close} />
            </ButtonRow>
          )}
        />
      )}
    </>
  );
}
