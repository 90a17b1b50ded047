import {useState} from 'react';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {
  byGroup,
  type ConsentGroup,
  type ConsentItem,
  type ConsentKind,
  numbered,
  type RowsByGroup,
} from './consents';

export type ConsentCheck = [fails: (row: ConsentItem, group: string) => boolean, message: string];

export interface ConsentRules {
  /** Returns all the groups that the server has, or nothing. */
  read: () => Promise<ConsentGroup[] | null>;
  /** The codes of the groups to check and save, in order. If they change, the other groups keep their answers. */
  groups: readonly string[];
  /** Rows of these kinds are saved with their group's code and their number as type. */
  numberedKinds: readonly ConsentKind[];
  /** The text of the row whose answer applies to its whole group. */
  answersAll?: string;
  /**
   * Run in this order. The first check that any row fails gives the popup's message. If a group is missing, the popup
   * has the first check's message.
   */
  checks: readonly [ConsentCheck, ...ConsentCheck[]];
  write: (consents: ConsentItem[]) => Promise<boolean>;
}

export type Consents = ReturnType<typeof useConsents>;

/** A step's declarations. The step calls `load` when it opens, under its own loader. */
export function useConsents({read, groups, numberedKinds, answersAll, checks, write}: ConsentRules) {
  const [rowsOf, setRows] = useState<RowsByGroup>({});

  async function load(): Promise<void> {
    const arrived = byGroup(await read());
    setRows(current => ({...arrived, ...current}));
  }

  function answer(group: string, consentValue: boolean, index: number) {
    setRows(current => {
      const rows = current[group] ?? [];
      const isForAll = !!answersAll && rows[index].consentDescription === answersAll;
      const answered = {consentValue, consentMode: OnboardingConst.SELF_DECLARATION};
      return {
        ...current,
        [group]: rows.map((row, at) => (isForAll || at === index ? {...row, ...answered} : row)),
      };
    });
  }

  /**
   * Whether all rows pass. If not, the user is told. A group that has not arrived can't have been accepted: then the
   * popup's button loads it again.
   */
  function passes(): boolean {
    if (groups.some(group => !rowsOf[group])) {
      const [[, message2]] = checks;
      onErrorHandler({message2, callbackfn: () => void underLoader(load)});
      return false;
    }
    const failed = checks.find(([fails]) =>
      groups.some(group => rowsOf[group]?.some(row => fails(row, group))),
    );
    if (failed) onErrorHandler({message2: failed[1]});
    return !failed;
  }

  const save = () => write(groups.flatMap(group => numbered(group, rowsOf[group] ?? [], numberedKinds)));

  return {rowsOf, load, answer, passes, save};
}
