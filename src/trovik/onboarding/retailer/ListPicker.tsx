import {use} from 'react';
import {Submissions} from '@/shared/ui/Scroll';
import {AppDropdown} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

interface Props<Entry> {
  label: string;
  entries: readonly Entry[];
  textOf: (entry: Entry) => string;
  chosen?: Entry;
  /** Gets nothing if "Select" is chosen, the first option. */
  onChoose: (entry: Entry | undefined) => void;
}

/** A required field that is chosen from a list of the server. After "Proceed" it is marked while nothing is chosen. */
export function ListPicker<Entry>({label, entries, textOf, chosen, onChoose}: Props<Entry>) {
  const isSubmitted = use(Submissions) > 0;
  return (
    <AppDropdown
      label={label}
      required
      error={isSubmitted && !chosen}
      text={chosen ? textOf(chosen) : ''}
      options={[
        {value: OnboardingConst.SELECT_LABLE, entry: undefined},
        ...entries.map(entry => ({value: textOf(entry), entry})),
      ]}
      onChoose={({entry}) => onChoose(entry)}
    />
  );
}
