import {useDeadBackKey} from '../steps/useDeadBackKey';
import {useStep} from '../steps/useStep';

/** For every step between the e-KYC and the review: one chain of requests at a time, and no back key. */
export function useDetailStep() {
  useDeadBackKey();
  return useStep();
}
