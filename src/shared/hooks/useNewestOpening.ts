// Android creates a new activity before it ends the former one: two openings of a root live for a while. They share
// what modules keep, so only the newest is drawn, and the former again once that is closed.
import {useEffect, useLayoutEffect, useState} from 'react';

type Draw = (isDrawn: boolean) => void;

/** The newest last. */
const openings: Draw[] = [];

/** The one that is drawn, or still being taken away for the next. */
let drawn: Draw | undefined;

function drawNewest(): void {
  drawn = openings.at(-1);
  drawn?.(true);
}

/** For what is around all of a root. Tells whether to draw it, which may not be before the former opening has gone. */
export function useNewestOpening(): boolean {
  const [isDrawn, setDrawn] = useState(() => !drawn);

  useLayoutEffect(() => {
    openings.push(setDrawn);
    if (drawn) drawn(false);
    else drawNewest();
    return () => void openings.splice(openings.indexOf(setDrawn), 1);
  }, []);

  // Cleaned up together with all that was drawn, and before anything else is.
  useEffect(() => (isDrawn ? drawNewest : undefined), [isDrawn]);

  return isDrawn;
}
