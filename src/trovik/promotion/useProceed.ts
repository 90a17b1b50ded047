import {useLifetime} from '@/shared/hooks/useLifetime';
import {sleep} from '@/shared/sleep';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {TIMEOUT} from '@/trovik/core/utilities';

/**
 * For a step's main button. The returned function waits a second under the loader, and then calls `go`, unless the
 * screen has closed meanwhile.
 */
export function useProceed() {
  const life = useLifetime();
  return async (go: () => void): Promise<void> => {
    await underLoader(() => sleep(TIMEOUT));
    if (!life.aborted) go();
  };
}
