// Android creates a new activity before it ends the old one, so for a while a root has two openings. They share the
// state of our modules, so only the newest is rendered. When it is closed, the one before is rendered again.
import {useEffect, useLayoutEffect, useState} from 'react';

type SetDrawn = (isDrawn: boolean) => void;

/** The openings of one root. Each root has its own list, since the roots share no state. */
export class Openings {
  /** In the order of opening: the newest is last. */
  private readonly all: SetDrawn[] = [];
  /** False while an opening is rendered, or being removed. */
  isPlaceFree = true;

  /** Adds an opening, and returns a function that ends it. */
  begin(setDrawn: SetDrawn): () => void {
    // The opening before may not be rendered yet: some hosts open two at once.
    this.all.at(-1)?.(false);
    this.all.push(setDrawn);
    return () => {
      this.all.splice(this.all.indexOf(setDrawn), 1);
      this.drawNewest();
    };
  }

  /** Marks that an opening is rendered, and returns a function that frees the place for the next one. */
  takePlace(): () => void {
    this.isPlaceFree = false;
    return () => {
      this.isPlaceFree = true;
      this.drawNewest();
    };
  }

  private drawNewest(): void {
    if (this.isPlaceFree) this.all.at(-1)?.(true);
  }
}

/** For the outermost component of a root: whether to render it. It must wait until the former opening is removed. */
export function useNewestOpening(openings: Openings): boolean {
  const [isDrawn, setDrawn] = useState(() => openings.isPlaceFree);

  useLayoutEffect(() => openings.begin(setDrawn), [openings]);

  // The place is freed when all that was rendered there is removed, and before anything else is rendered.
  useEffect(() => (isDrawn ? openings.takePlace() : undefined), [isDrawn, openings]);

  return isDrawn;
}
