import {useState} from 'react';
import {useNewest} from '../hooks/useNewest';
import {useOnFirstShow} from '../hooks/useOnShow';
import {track} from '../track';
import {type BankDirectory, type Entry, entriesOf, LEVELS, pathBelow} from './bankDirectory';

async function lookUp({get, events}: BankDirectory, chosen: readonly Entry[]): Promise<Entry[]> {
  const level = LEVELS[chosen.length];
  if (events) track(events[level].before);
  const reply = await get(pathBelow(chosen));
  if (reply?.meta?.status !== 0) return [];
  if (events) track(events[level].after);
  return entriesOf(level, reply.data);
}

/** Bank, state, district, branch: each choice clears all choices below it, and requests the next list. */
export function useIfscCascade(directory: BankDirectory) {
  const [chosen, setChosen] = useState<Entry[]>([]);
  const [lists, setLists] = useState<Entry[][]>([]);
  const beginLookup = useNewest();

  async function follow(choices: Entry[]) {
    const lookup = beginLookup();
    setChosen(choices);
    setLists(before => before.slice(0, choices.length));
    if (choices.length === LEVELS.length) return;
    // The user isn't told of a failure: the list stays empty, and the IFSC can still be typed by hand.
    const list = await lookUp(directory, choices).catch(() => []);
    if (!lookup.aborted) setLists(before => [...before, list]);
  }

  useOnFirstShow(() => follow([]));

  return {
    lists,
    chosen,
    ifsc: chosen.at(LEVELS.indexOf('branch'))?.code ?? '',
    choose: (depth: number, entry: Entry) => void follow([...chosen.slice(0, depth), entry]),
  };
}
