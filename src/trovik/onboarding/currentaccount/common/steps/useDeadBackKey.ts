import {useBackKey} from '@/shared/hooks/useBackKey';

/** Makes the back key do nothing. For every step from the check of the documents on. */
export function useDeadBackKey(): void {
  useBackKey(true, () => true);
}
