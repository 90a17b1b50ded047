import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ProgressHUD} from '@/shared/ui/ProgressHUD';
import {Screen} from '@/shared/ui/Screen';
import {ErrorDialogComponent} from './ErrorDialogComponent';
import type {Status} from './useStatus';

interface Props {
  status: Status;
  /** The page takes no press, even if the loader is off. */
  isLocked?: boolean;
  /** Called after "OK" in the error dialog. */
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
        {/* Not collapsable: otherwise Android removes this view while it is free, and a field loses the focus. */}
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
