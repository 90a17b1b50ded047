import {useState} from 'react';
import {useOnEveryShow} from '../../../../shared/hooks/useOnShow';
import {isPopupShown} from '../../../core/overlays/onErrorHandler';
import {showSomethingWentWrong} from '../service/runRequest';
import {useStepWork} from './useStepWork';

/** What got no answer, and a list without entries: there is nothing to choose from. */
const isMissing = (value: unknown) => value == null || (Array.isArray(value) && value.length === 0);

const withoutNulls = <Data extends object>(record: Data) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value != null)) as Data;

/**
 * Has `read` bring what the step needs under these names, unless all of it is there, and keeps what comes. `read` gives
 * nothing if it got no answer. Tells whether all of it is there now.
 */
export type Need<Data> = (
  names: readonly (keyof Data)[],
  read: (life: AbortSignal) => Promise<Partial<Data> | undefined>,
) => Promise<boolean>;

interface Options {
  /** Everything is read anew whenever the screen is shown. What it showed before stays until then. */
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
  const [data, setData] = useState<Partial<Data>>({});
  /** How the last load has ended. Nothing while it runs, or if the screen was left meanwhile. */
  const [isWhole, setWhole] = useState<boolean>();

  const keep = (fields: Partial<Data>) => setData(held => ({...held, ...fields}));

  async function run(life: AbortSignal): Promise<boolean> {
    const met: boolean[] = [];
    const end = (isComplete: boolean) => {
      if (!life.aborted) setWhole(isComplete);
      return isComplete;
    };
    setWhole(undefined);
    const loading = load(async (names, read) => {
      const has = (record: Partial<Data>) => !names.some(name => isMissing(record[name]));
      if (!renews && has(data)) return true;
      const reply = await read(life);
      const arrived = reply && withoutNulls(reply);
      if (arrived && !life.aborted) keep(arrived);
      const isMet = !!arrived && has({...data, ...arrived});
      met.push(isMet);
      return isMet;
    });
    return loading.then(
      () => end(met.every(Boolean)),
      failure => {
        end(false);
        throw failure;
      },
    );
  }

  useOnEveryShow(() => (renews || !isWhole) && work(run));

  /** Tells whether it had to load. A press that did ends there, so that the user sees what has come. */
  async function loadMissing(): Promise<boolean> {
    if (isWhole) return false;
    const isComplete = await work(run);
    // Some reads fail without a word, but nobody presses a button for nothing.
    if (isComplete === false && !isPopupShown()) showSomethingWentWrong();
    return true;
  }

  return {data, keep, hasFailed: isWhole === false, loadMissing};
}
