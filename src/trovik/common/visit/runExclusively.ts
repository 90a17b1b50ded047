// The check-in gate, the attendance gate and the logout each lead the user to another screen. Only one of them may run at
// a time, and a press meanwhile is ignored.
import {onSessionEnd} from '@/trovik/core/session';

interface ExclusiveRun {
  kind: 'gate' | 'logout';
}

let current: ExclusiveRun | undefined;

onSessionEnd(() => {
  current = undefined;
});

export const isGateRunning = () => current?.kind === 'gate';

/**
 * Calls `run`, unless a gate or a logout is already running. With `endsGate`, a running gate is ended instead. After
 * every `await`, `run` must call `mayGoOn` and stop if it is false: a logout has taken over, or the session has ended.
 */
export async function runExclusively(
  kind: ExclusiveRun['kind'],
  run: (mayGoOn: () => boolean) => Promise<void>,
  endsGate = false,
): Promise<void> {
  if (current && !(endsGate && current.kind === 'gate')) return;
  const started: ExclusiveRun = {kind};
  current = started;
  try {
    await run(() => current === started);
  } finally {
    if (current === started) current = undefined;
  }
}
