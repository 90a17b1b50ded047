import type {ComponentProps} from 'react';
import {ProgressHUD} from '@/shared/ui/ProgressHUD';
import {Screen} from '@/shared/ui/Screen';

/** A screen that is covered while it `isBusy`. */
export const Page = ({isBusy, ...screen}: ComponentProps<typeof Screen> & {isBusy: boolean}) => (
  <ProgressHUD loading={isBusy}>
    <Screen {...screen} />
  </ProgressHUD>
);
