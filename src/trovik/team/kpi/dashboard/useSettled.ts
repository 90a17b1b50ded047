import {useEffect, useState} from 'react';

/**
 * Tells whether plain data has stayed the same for `ms`, so that several changes in a row make one request. The first
 * data count at once.
 */
export function useSettled(data: object, ms: number): boolean {
  const json = JSON.stringify(data);
  const [settled, setSettled] = useState<string | undefined>(json);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(json), ms);
    return () => {
      clearTimeout(timer);
      setSettled(undefined);
    };
  }, [json, ms]);
  return settled === json;
}
