// Android creates a new activity before it ends the former one: two openings of a root live for a while. They share
// what modules keep, so only the newest is drawn, and the former again once that is closed.
import {useEffect, useLayoutEffect, useState} from 'react';

type Draw = (isDrawn: boolean) => void;

/** Those of one root: the roots have nothing in common, and a host may open one over the other. */
export class Openings {
  /** The newest last. */
  private readonly all: Draw[] = [];
  /** None is drawn, nor still being taken away. */
  isPlaceFree = true;

  /** Gives the way to end it. */
  begin(draw: Draw): () => void {
    // It may be waiting to be drawn itself: hosts open two at once.
    this.all.at(-1)?.(false);
    this.all.push(draw);
    return () => {
      this.all.splice(this.all.indexOf(draw), 1);
      this.drawNewest();
    };
  }

  /** Gives the way to leave the place to the next. */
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

/** For what is around all of a root. Tells whether to draw it, which may not be before the former opening has gone. */
export function useNewestOpening(openings: Openings): boolean {
  const [isDrawn, setDrawn] = useState(() => openings.isPlaceFree);

  useLayoutEffect(() => openings.begin(setDrawn), [openings]);

  // The place is left together with all that was drawn there, and before anything else is drawn.
  useEffect(() => (isDrawn ? openings.takePlace() : undefined), [isDrawn, openings]);

  return isDrawn;
}
