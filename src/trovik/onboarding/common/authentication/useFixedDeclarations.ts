import {useState} from 'react';
import {track} from '@/shared/track';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

export interface FixedDeclaration {
  text: string;
  /** Words of the text that open a page. */
  link?: {words: string; url: string};
  /** Logged when the box is pressed. */
  event?: string;
  isOptional?: boolean;
  /** This box ticks all the others, and stays ticked only while all of them are. */
  agreesWithAll?: boolean;
}

export type FixedDeclarations = ReturnType<typeof useFixedDeclarations>;

/** Declarations whose texts are in the app. Every one must be ticked, unless it is optional. */
export function useFixedDeclarations(rows: readonly FixedDeclaration[]) {
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const isTicked = ({text}: FixedDeclaration) => ticked.includes(text);
  const isComplete = rows.every(row => row.isOptional || isTicked(row));

  function toggle(row: FixedDeclaration) {
    if (row.event) track(row.event);
    const next = isTicked(row)
      ? rows.filter(other => isTicked(other) && other !== row && !other.agreesWithAll)
      : rows.filter(other => isTicked(other) || other === row || row.agreesWithAll);
    setTicked(next.map(({text}) => text));
  }

  /** Whether the declarations are complete. If not, the user is told. */
  function passes(): boolean {
    if (!isComplete) onErrorHandler({message2: OnboardingConst.CHECK_DECLARATION_FIRST});
    return isComplete;
  }

  return {rows, isTicked, isComplete, toggle, passes};
}
