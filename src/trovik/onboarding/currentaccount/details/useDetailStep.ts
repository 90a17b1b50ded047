import {openFailure} from '../steps/exits';
import {useDeadBackKey} from '../steps/useDeadBackKey';
import {useStep} from '../steps/useStep';

/** The way out of a step. It is taken once the loader is off, since the next screen may switch it on again. */
export type Exit = () => void;

export const toFailure =
  (...failure: Parameters<typeof openFailure>): Exit =>
  () =>
    openFailure(...failure);

/** Runs a chain of requests under the loader. Once the screen has left the front, `stay` ends and no exit is taken. */
export type Perform = (chain: (stay: AbortSignal) => Promise<Exit | undefined>) => Promise<void>;

/** What every step between the e-KYC and the review does: one chain of requests at a time, and no back key. */
export function useDetailStep(): {perform: Perform; isBusy: boolean} {
  const {run, isBusy} = useStep();
  useDeadBackKey();
  return {
    isBusy,
    async perform(chain) {
      const exit = await run(chain);
      exit?.();
    },
  };
}
