// The gates and the logout lead the user elsewhere: one of them at a time, and a press meanwhile is ignored.
import {onSessionEnd} from '@/trovik/core/session';

interface Passage {
  kind: 'gate' | 'logout';
}

let current: Passage | undefined;

onSessionEnd(() => {
  current = undefined;
});

export const isGateRunning = () => current?.kind === 'gate';

/**
 * Runs unless a gate or a logout is running; with `endsGate` a running gate gives way. After each wait a run asks
 * `goesOn`, which is false once another has taken its place or the session has ended.
 */
export async function passAlone(
  kind: Passage['kind'],
  run: (goesOn: () => boolean) => Promise<void>,
  endsGate = false,
): Promise<void> {
  if (current && !(endsGate && current.kind === 'gate')) return;
  const own: Passage = {kind};
  current = own;
  try {
    await run(() => current === own);
  } finally {
    if (current === own) current = undefined;
  }
}
