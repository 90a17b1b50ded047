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
  /** This box ticks all the others, and stays ticked only while all of them are. */
  agreesWithAll?: boolean;
}

export type FixedDeclarations = ReturnType<typeof useFixedDeclarations>;

/** Declarations whose texts are in the app. Every one must be ticked. */
export function useFixedDeclarations(rows: readonly FixedDeclaration[]) {
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const isTicked = ({text}: FixedDeclaration) => ticked.includes(text);

  function toggle(row: FixedDeclaration) {
    if (row.event) track(row.event);
    const next = isTicked(row)
      ? rows.filter(other => isTicked(other) && other !== row && !other.agreesWithAll)
      : rows.filter(other => isTicked(other) || other === row || row.agreesWithAll);
    setTicked(next.map(({text}) => text));
  }

  /** Whether every box is ticked, with or without a star in `FixedDeclarationList`. If not, the user is told. */
  function passes(): boolean {
    const isComplete = rows.every(isTicked);
    if (!isComplete) onErrorHandler({message2: OnboardingConst.CHECK_DECLARATION_FIRST});
    return isComplete;
  }

  return {rows, isTicked, toggle, passes};
}
