import {AppDropdown} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

interface Props<Entry> {
  label: string;
  entries: readonly Entry[];
  textOf: (entry: Entry) => string;
  chosen?: Entry;
  /** Given nothing for "Select", which heads the list. */
  onChoose: (entry: Entry | undefined) => void;
}

/** One entry of a list of the server's must be chosen. */
export const ListPicker = <Entry,>({label, entries, textOf, chosen, onChoose}: Props<Entry>) => (
  <AppDropdown
    label={label}
    required
    text={chosen ? textOf(chosen) : ''}
    options={[
      {value: OnboardingConst.SELECT_LABLE, entry: undefined},
      ...entries.map(entry => ({value: textOf(entry), entry})),
    ]}
    onChoose={({entry}) => onChoose(entry)}
  />
);
