import {useState} from 'react';
import type {FieldBasics} from './FieldFrame';
import type {Option} from './OptionList';
import {OptionSheet} from './OptionSheet';
import {PickerField} from './PickerField';

interface Props<Row extends Option<unknown>> extends FieldBasics {
  label: string;
  options: readonly Row[];
  value?: Row['value'];
  /** Shown instead of the chosen option's label. */
  text?: string;
  onChange: (value: Row['value'], option: Row) => void;
  searchable?: boolean;
  searchLabel?: string;
  /** Shown if there are no options. Without it the sheet stays blank. */
  emptyText?: string;
}

/** A field for one option of a list, which is chosen in a sheet. */
export function SelectField<Row extends Option<unknown>>({
  options,
  value,
  text,
  onChange,
  searchable,
  searchLabel,
  emptyText,
  ...field
}: Props<Row>) {
  const [isOpen, setOpen] = useState(false);
  const chosen = options.find(option => option.value === value);
  return (
    <>
      <PickerField {...field} text={text ?? chosen?.label} onPress={() => setOpen(true)} />
      {isOpen && (
        <OptionSheet
          title={field.label}
          options={options}
          selected={chosen && [chosen.value]}
          searchable={searchable}
          searchLabel={searchLabel}
          emptyText={emptyText}
          onSelect={option => {
            setOpen(false);
            onChange(option.value, option as Row);
          }}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}
