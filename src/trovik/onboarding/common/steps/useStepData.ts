import {useRef, useState} from 'react';
import {useOnEveryShow} from '@/shared/hooks/useOnShow';
import {shownPopup} from '@/trovik/core/overlays/onErrorHandler';
import {showSomethingWentWrong} from '../service/runRequest';
import {useStepWork} from './useStepWork';

type Kept<Data> = {[Name in keyof Data]?: NonNullable<Data[Name]>};

const withoutNulls = <Data extends object>(record: Partial<Data>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value != null)) as Kept<Data>;

/**
 * Calls `read` unless the step already has everything under these `names`, and keeps what it returns. `read` gets what
 * has been loaded so far; it returns nothing if there was no answer. An empty list counts as missing, unless `isChosen`
 * says that nothing has to be chosen from it any more. Returns whether everything has come, empty lists included.
 */
export type Need<Data> = <Name extends keyof Data>(
  names: readonly Name[],
  read: (stay: AbortSignal, loaded: Kept<Data>) => Promise<Partial<Data> | null | undefined>,
  isChosen?: (name: Name) => boolean,
) => Promise<boolean>;

interface Options {
  /** Reads everything again whenever the screen is shown, not only what is missing. */
  renews?: boolean;
}

/**
 * Loads what a step needs before it can be filled in or checked. `load` calls `need` for each part. For parts that are
 * still missing it runs again when the screen is shown again, and when the main button calls `loadMissing`.
 */
export function useStepData<Data extends object>(
  load: (need: Need<Data>) => Promise<unknown>,
  {renews = false}: Options = {},
) {
  const work = useStepWork();
  const [data, setData] = useState<Kept<Data>>({});
  /** Whether the last load brought everything. Nothing while it runs, or if the screen was left meanwhile. */
  const [hasLoadedAll, setLoadedAll] = useState<boolean>();
  const running = useRef<{stay: AbortSignal; end: Promise<boolean>}>(undefined);

  const keep = (fields: Kept<Data>) => setData(current => ({...current, ...fields}));

  async function goThroughNeeds(stay: AbortSignal): Promise<boolean> {
    let loaded = data;
    const needs: (() => boolean)[] = [];
    const isEmpty = (list: unknown) => Array.isArray(list) && list.length === 0;
    await load(async (names, read, isChosen = () => false) => {
      const hasCome = () => names.every(name => loaded[name] != null);
      const isMet = () => hasCome() && names.every(name => !isEmpty(loaded[name]) || isChosen(name));
      if (!renews && isMet()) return true;
      const reply = await read(stay, loaded);
      if (reply && !stay.aborted) {
        const arrived = withoutNulls<Data>(reply);
        loaded = {...loaded, ...arrived};
        keep(arrived);
      }
      needs.push(() => !!reply && isMet());
      return !!reply && hasCome();
    });
    // Checked only now: a saved record that came after its list may have brought the choice.
    return needs.every(isMet => isMet());
  }

  /**
   * A popup may have switched the loader off, so that a button can be pressed during a load. Such a call waits for the
   * load that is running.
   */
  function run(stay: AbortSignal): Promise<boolean> {
    if (running.current?.stay === stay) return running.current.end;
    const end = (isComplete: boolean) => {
      if (stay.aborted) return;
      running.current = undefined;
      setLoadedAll(isComplete);
    };
    setLoadedAll(undefined);
    const loading = goThroughNeeds(stay);
    running.current = {stay, end: loading};
    loading.then(end, () => end(false));
    return loading;
  }

  useOnEveryShow(() => (renews || !hasLoadedAll) && work(run));

  /**
   * Loads what is missing, and returns whether anything was. If so, the press must end there, so that the user sees
   * what has come.
   */
  async function loadMissing(): Promise<boolean> {
    if (hasLoadedAll) return false;
    const isComplete = await work(run);
    // Some reads fail without a popup, but a press on a button must have a visible result.
    if (isComplete === false && !shownPopup()) showSomethingWentWrong();
    return true;
  }

  return {data, keep, hasFailed: hasLoadedAll === false, loadMissing};
}
