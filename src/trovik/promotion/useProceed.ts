import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {sleep} from '@/shared/sleep';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {TIMEOUT} from '@/trovik/core/utilities';

/**
 * For a step's main button. If `mayGo` allows it, waits a second under the loader, and then calls `go`, unless the
 * screen has closed meanwhile.
 */
export function useProceed(go: () => void, mayGo = () => true) {
  const life = useLifetime();
  return useSingleRun(async () => {
    if (!mayGo()) return;
    await underLoader(() => sleep(TIMEOUT));
    if (!life.aborted) go();
  });
}
