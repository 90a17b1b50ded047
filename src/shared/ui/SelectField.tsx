import {useState} from 'react';
import type {FieldBasics} from './FieldFrame';
import type {Option} from './OptionList';
import {OptionSheet} from './OptionSheet';
import {PickerField} from './PickerField';

interface Props<Value> extends FieldBasics {
  label: string;
  options: readonly Option<Value>[];
  value?: Value;
  onChange: (value: Value, option: Option<Value>) => void;
  searchable?: boolean;
}

/** One of a list, chosen in a sheet. */
export function SelectField<Value>({options, value, onChange, searchable, ...field}: Props<Value>) {
  const [isOpen, setOpen] = useState(false);
  const chosen = options.find(option => option.value === value);
  return (
    <>
      <PickerField {...field} text={chosen?.label} onPress={() => setOpen(true)} />
      {isOpen && (
        <OptionSheet
          title={field.label}
          options={options}
          selected={chosen && [chosen.value]}
          searchable={searchable}
          onSelect={option => {
            setOpen(false);
            onChange(option.value, option);
          }}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}
