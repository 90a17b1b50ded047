import {useState} from 'react';
import type {FieldBasics} from '@/shared/ui/FieldFrame';
import {OptionSheet} from '@/shared/ui/OptionSheet';
import {PickerField} from '@/shared/ui/PickerField';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {fieldLook} from './theme';

/** An entry of one of the server's lists. */
export interface OptionRow {
  /** What the user reads. */
  value: string;
  /** The server's code for it. */
  option?: string | number;
}

interface Props<Row> extends Pick<FieldBasics, 'required' | 'error' | 'disabled'> {
  label: string;
  /** What has been chosen, or its code. A saved choice is shown even if the list no longer has it. */
  text: string;
  options: readonly Row[];
  onChoose: (row: Row) => void;
}

export function AppDropdown<Row extends OptionRow>({options, onChoose, ...field}: Props<Row>) {
  const [isOpen, setOpen] = useState(false);
  const choose = (row: Row) => {
    setOpen(false);
    onChoose(row);
  };
  return (
    <>
      <PickerField
        {...field}
        placeholder={OnboardingConst.SELECT}
        look={fieldLook}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <AppBottomSheet
          title={field.label}
          dataArray={options}
          chosen={field.text}
          onClick={choose}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

interface SheetProps<Row> {
  title: string;
  dataArray: readonly Row[];
  chosen: string;
  onClick: (row: Row) => void;
  onClose: () => void;
}

const AppBottomSheet = <Row extends OptionRow>({dataArray, chosen, onClick, ...sheet}: SheetProps<Row>) => (
  <OptionSheet
    {...sheet}
    options={dataArray.map(row => ({value: row, label: row.value}))}
    selected={dataArray.filter(({value, option}) => value === chosen || option === chosen)}
    emptyText={OnboardingConst.NO_DATA_FOUND}
    onSelect={({value}) => onClick(value)}
  />
);
