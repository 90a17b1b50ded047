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

/** Several sources can be chosen. Each mark counts at once, whichever way the sheet is closed. */
export function SourceOfIncome({form, options}: {form: Form<Profile>; options: OptionRow[]}) {
  const [isOpen, setOpen] = useState(false);
  const joined = useValue(form, 'sourceOfIncome');
  const error = useError(form, 'sourceOfIncome');
  const sources = options.map(({value}) => value);
  const close = () => setOpen(false);

  // The text isn't split at the separator, as a source may have that in its own name.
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
