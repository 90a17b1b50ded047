/*
 * Collects an MPIN in a dialog and hands it to proceed once it is long enough. The typed text and
 * the refusal are local state, so both are gone when the owner takes the dialog away.
 */
import {useState} from 'react';
import {Button, ButtonRow} from '@/shared/ui/Button';
import {Dialog} from '@/shared/ui/Dialog';
import {Field} from '@/shared/ui/Field';
import {Constants} from '../Constants';

interface Props {
  proceed: (mpin: string) => void;
  /** Closes the dialog without an MPIN. */
  okPressed: () => void;
}

/**
 * Serves as the maximum while typing and as the minimum on PROCEED: 123 is refused, 1234 goes
 * through.
 */
const LENGTH = 4;

export function MPinComponent({proceed, okPressed}: Props) {
  const [mpin, setMpin] = useState('');
  const [isRefused, setRefused] = useState(false);
  const buttons = (
    <ButtonRow>
      <Button kind="text" title="CANCEL" onPress={okPressed} />
      <Button title="PROCEED" onPress={() => (mpin.length < LENGTH ? setRefused(true) : proceed(mpin))} />
    </ButtonRow>
  );
  return (
    <Dialog title={Constants.enterMpinText} buttons={buttons} onClose={okPressed}>
      <Field
        accessibilityLabel="Enter mpin"
        placeholder="Enter mpin"
        value={mpin}
        error={isRefused && 'Please enter a valid mpin'}
        maxLength={LENGTH}
        keyboardType="number-pad"
        secureTextEntry
        contextMenuHidden
        onChangeText={text => {
          setMpin(text);
          // Typing withdraws the error until the next PROCEED.
          setRefused(false);
        }}
      />
    </Dialog>
  );
}
