import {useBackKey} from '@/shared/hooks/useBackKey';

/** From the check of the documents on, the back key leads out of no step. */
export function useDeadBackKey(): void {
  useBackKey(true, () => true);
}
