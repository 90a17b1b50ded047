// The ways from bill payment to the host's own screens.
import {sleep} from '@/shared/sleep';
import type {Life} from './OpeningContext';

const TimeOutValue = 500;

/** The pause before the host opens its payment page or its result screen. */
export const handOverPause = () => sleep(TimeOutValue);

/** Waits after opening: until the host's screen covers this one, a second press would open another. */
export const toHost =
  <Args extends unknown[]>(open: (...args: Args) => void) =>
  (...args: Args) => {
    open(...args);
    return handOverPause();
  };

/** Opens the bank's payment page. */
export async function handOverPage(
  open: (address: string) => void,
  address: string,
  life: Life,
): Promise<void> {
  await handOverPause();
  if (!life.aborted) await toHost(open)(address);
}
