import {useEffect, useRef, useState} from 'react';
import {TIMEOUT} from '../utilities';

/** A value that disappears after a second, unless `stays` is true. Used for the message under a field. */
export function useBriefly<Value>() {
  const [value, setValue] = useState<Value>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const show = (next?: Value, stays = false) => {
    clearTimeout(timer.current);
    setValue(() => next);
    if (next !== undefined && !stays) timer.current = setTimeout(() => setValue(undefined), TIMEOUT);
  };
  useEffect(() => () => clearTimeout(timer.current), []);

  return [value, show] as const;
}
