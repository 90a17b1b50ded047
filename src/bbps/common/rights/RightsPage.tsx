import type {ReactNode} from 'react';
import {IsImpatient, useImpatience} from '@/shared/ui/impatience';
import {ProgressHUD} from '@/shared/ui/ProgressHUD';
import {Screen} from '@/shared/ui/Screen';
import {ErrorDialogComponent} from '../shell/ErrorDialogComponent';

interface Props {
  isLoading: boolean;
  error?: string;
  onErrorRead: () => void;
  toolbar: ReactNode;
  /** After the request, a button that closes the page takes the place of the one that has sent it. */
  button: ReactNode;
  children: ReactNode;
}

/** Shows nothing but the loader while the bank is being asked. */
export function RightsPage({isLoading, error, onErrorRead, toolbar, button, children}: Props) {
  const isImpatient = useImpatience(!isLoading);
  return isLoading ? (
    <ProgressHUD loading>
      <Screen />
    </ProgressHUD>
  ) : (
    <>
      {toolbar}
      <Screen footer={<IsImpatient value={isImpatient}>{button}</IsImpatient>}>{children}</Screen>
      {!!error && <ErrorDialogComponent text={error} okPressed={onErrorRead} />}
    </>
  );
}
