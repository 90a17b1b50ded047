import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

/**
 * An edit from the review changes a step's saved record while the step itself is still open below. When the step is
 * shown again, it takes over that record. Otherwise its "Proceed" would undo the correction.
 */
export function useLaterEdit<Saved>(saved: Saved | null | undefined, takeOver: (saved: Saved) => void): void {
  const isInFront = useIsFocused();
  const known = useRef(saved);
  const compare = useEffectEvent(() => {
    if (isInFront && saved && saved !== known.current) takeOver(saved);
    known.current = saved;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change while in front is the step's own
  useEffect(() => compare(), [isInFront]);
}
