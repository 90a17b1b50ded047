import {use, useRef, useState} from 'react';
import {View} from 'react-native';
import {Button, ButtonRow} from '@/shared/ui/Button';
import {Choice} from '@/shared/ui/Choice';
import {Column} from '@/shared/ui/layout';
import {Reveal} from '@/shared/ui/Scroll';
import {Sheet} from '@/shared/ui/Sheet';
import {Txt} from '@/shared/ui/Txt';
import type {BillChoice} from '../form/FieldDescriptor';
import {texts} from '../texts';

interface Props {
  bills: BillChoice[];
  /** The bill that is selected at first. */
  index: number;
  /** Called with the selected bill after "Continue", without one after "Cancel". */
  closeDialog: (chosen?: number) => void;
}

export function BillChooserDialog({bills, index, closeDialog}: Props) {
  const [selected, select] = useState(index);
  const buttons = (
    <ButtonRow>
      <Button title={texts.Continue} onPress={() => closeDialog(selected)} />
      <Button kind="outlined" title={texts.Cancel} onPress={() => closeDialog()} />
    </ButtonRow>
  );
  return (
    <Sheet title={texts.selectBill} buttons={buttons}>
      <Column gap={0} accessibilityRole="radiogroup">
        {bills.map((bill, position) => (
          <CustomRadioButton
            // biome-ignore lint/suspicious/noArrayIndexKey: two bills may have the same content
            key={position}
            bill={bill}
            selected={position === selected}
            selectBill={() => select(position)}
          />
        ))}
      </Column>
    </Sheet>
  );
}

interface RowProps {
  bill: BillChoice;
  selected: boolean;
  selectBill: () => void;
}

function CustomRadioButton({bill: {duration, billAmount}, selected, selectBill}: RowProps) {
  const row = useRef<View>(null);
  const reveal = use(Reveal);
  // Scrolls to the bill that is selected at first, as it may be the last of many.
  const onLayout = () => selected && row.current && reveal(row.current);
  const label = [duration, billAmount].filter(Boolean).join(' ');
  return (
    <View ref={row} onLayout={onLayout}>
      <Choice kind="radio" label={label} checked={selected} onPress={selectBill}>
        <Txt fill size={16}>
          {duration}
        </Txt>
        <Txt size={16} weight="bold">
          {billAmount}
        </Txt>
      </Choice>
    </View>
  );
}
