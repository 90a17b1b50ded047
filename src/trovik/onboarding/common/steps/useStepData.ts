import {useRef, useState} from 'react';
import {useOnEveryShow} from '@/shared/hooks/useOnShow';
import {isPopupShown} from '@/trovik/core/overlays/onErrorHandler';
import {showSomethingWentWrong} from '../service/runRequest';
import {useStepWork} from './useStepWork';

type Kept<Data> = {[Name in keyof Data]?: NonNullable<Data[Name]>};

const withoutNulls = <Data extends object>(record: Partial<Data>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value != null)) as Kept<Data>;

/**
 * Has `read` bring what the step needs under these names, unless all of it is there already, and keeps what comes.
 * Without names it always reads. `read` is told what has come before, and gives nothing if it got no answer. A list
 * without entries is missing too, unless `isChosen` tells that nothing is left to be chosen from it. Gives whether all
 * has come, empty lists included.
 */
export type Need<Data> = <Name extends keyof Data>(
  names: readonly Name[],
  read: (stay: AbortSignal, loaded: Kept<Data>) => Promise<Partial<Data> | undefined>,
  isChosen?: (name: Name) => boolean,
) => Promise<boolean>;

interface Options {
  /** Loads whenever the screen is shown, not only what is missing by then. */
  renews?: boolean;
}

/**
 * What a step has to read before it can be filled in or checked. `load` goes through its needs; it runs again for what
 * is missing when the screen is shown again, and when the main button asks for it by `loadMissing`.
 */
export function useStepData<Data extends object>(
  load: (need: Need<Data>) => Promise<unknown>,
  {renews = false}: Options = {},
) {
  const work = useStepWork();
  const [data, setData] = useState<Kept<Data>>({});
  /** How the last load has ended. Nothing while it runs, or if the screen was left meanwhile. */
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
      if (names.length > 0 && isMet()) return true;
      const reply = await read(stay, loaded);
      if (reply && !stay.aborted) {
        const arrived = withoutNulls<Data>(reply);
        loaded = {...loaded, ...arrived};
        keep(arrived);
      }
      needs.push(() => !!reply && isMet());
      return !!reply && hasCome();
    });
    // Judged at the end: a saved record may have brought the choice after its list.
    return needs.every(isMet => isMet());
  }

  /** A popup or another's reply may have uncovered the screen: whoever asks meanwhile waits for the same load. */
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

  /** Tells whether it had to load. A press that did ends there, so that the user sees what has come. */
  async function loadMissing(): Promise<boolean> {
    if (hasLoadedAll) return false;
    const isComplete = await work(run);
    // Some reads fail without a word, but nobody presses a button for nothing.
    if (isComplete === false && !isPopupShown()) showSomethingWentWrong();
    return true;
  }

  return {data, keep, hasFailed: hasLoadedAll === false, loadMissing};
}
