// The gates and the logout lead the user to another screen. Only one of them runs at a time; a press meanwhile is
// ignored.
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
 * Calls `run`, unless a gate or a logout is running. With `endsGate`, a running gate is ended instead. After each
 * `await`, `run` must ask `mayGoOn`, which is false once another run has taken over or the session has ended.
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
