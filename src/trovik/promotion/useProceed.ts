import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {sleep} from '@/shared/sleep';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {TIMEOUT} from '@/trovik/core/utilities';

/** A step's main button: if `mayGo`, it waits a second under the loader and goes on, unless its screen has closed. */
export function useProceed(go: () => void, mayGo = () => true) {
  const life = useLifetime();
  return useSingleRun(async () => {
    if (!mayGo()) return;
    await underLoader(() => sleep(TIMEOUT));
    if (!life.aborted) go();
  });
}
