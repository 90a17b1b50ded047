import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ProgressHUD} from '@/shared/ui/ProgressHUD';
import {Screen} from '@/shared/ui/Screen';
import {ErrorDialogComponent} from './ErrorDialogComponent';
import type {Status} from './useStatus';

interface Props {
  status: Status;
  /** It takes no press, though the loader may be off. */
  isLocked?: boolean;
  /** After "OK" in the error dialog. */
  onErrorRead?: () => void;
  children?: ReactNode;
}

/** A screen's content with its loader and its error dialog. */
export function BillPage({status, isLocked, onErrorRead, children}: Props) {
  const {isLoading, errorMessage, showError} = status;
  const okPressed = () => {
    showError('');
    onErrorRead?.();
  };
  return (
    <>
      <ProgressHUD loading={isLoading}>
        {/* Flattened away while it is free, it would take the focus from its fields. */}
        <View collapsable={false} style={isLoading || isLocked ? styles.locked : styles.free}>
          <Screen>{children}</Screen>
        </View>
      </ProgressHUD>
      {!!errorMessage && <ErrorDialogComponent text={errorMessage} okPressed={okPressed} />}
    </>
  );
}

const styles = StyleSheet.create({
  free: {flex: 1},
  locked: {flex: 1, pointerEvents: 'none'},
});
