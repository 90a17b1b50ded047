import {sleep} from '@/shared/sleep';
import type {Life} from '../shell/OpeningContext';

const TimeOutValue = 500;

/** Waited before the host opens its payment page or its result screen. */
export const handOverPause = () => sleep(TimeOutValue);

/** The host needs a moment to cover the screen, in which a press would ask the bank for a second page. */
export async function handOverPage(
  open: (address: string) => void,
  address: string,
  life: Life,
): Promise<void> {
  await handOverPause();
  if (life.aborted) return;
  open(address);
  await handOverPause();
}
