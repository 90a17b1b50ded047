import {useEffect, useState} from 'react';

/** Returns a signal that aborts when the component is gone, for work that goes on by itself. */
export function useLifetime(): AbortSignal {
  const [life] = useState(() => new AbortController());
  useEffect(() => () => life.abort(), [life]);
  return life.signal;
}
