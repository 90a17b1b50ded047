import {useEffect, useState} from 'react';

/** Whether plain data is as at first, or has stayed the same for a while: a burst of changes then ends in one request. */
export function useSettled(data: object, ms: number): boolean {
  const wording = JSON.stringify(data);
  const [settled, setSettled] = useState<string | undefined>(wording);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(wording), ms);
    return () => {
      clearTimeout(timer);
      setSettled(undefined);
    };
  }, [wording, ms]);
  return settled === wording;
}
