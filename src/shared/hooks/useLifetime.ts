import {useEffect, useState} from 'react';

/** Tells work that goes on by itself when the component that started it has gone. */
export function useLifetime(): AbortSignal {
  const [life] = useState(() => new AbortController());
  useEffect(() => () => life.abort(), [life]);
  return life.signal;
}
