import type {ReactNode} from 'react';
import {ProgressHUD} from '@/shared/ui/ProgressHUD';
import {Screen} from '@/shared/ui/Screen';
import {ErrorDialogComponent} from '../shell/ErrorDialogComponent';

interface Props {
  isLoading: boolean;
  error?: string;
  onErrorRead: () => void;
  toolbar: ReactNode;
  button: ReactNode;
  children: ReactNode;
}

/** Shows nothing but the loader while the bank is being asked. */
export const RightsPage = ({isLoading, error, onErrorRead, toolbar, button, children}: Props) =>
  isLoading ? (
    <ProgressHUD loading>
      <Screen />
    </ProgressHUD>
  ) : (
    <>
      {toolbar}
      <Screen footer={button}>{children}</Screen>
      {!!error && <ErrorDialogComponent text={error} okPressed={onErrorRead} />}
    </>
  );
