// The gates and the logout lead the user to another screen. Only one of them runs at a time; a press meanwhile is
// ignored.
import {frameLife} from '@/trovik/core/frameLife';
import {onSessionEnd} from '@/trovik/core/session';

interface ExclusiveRun {
  kind: 'gate' | 'logout';
  /** Ends when the host closes the app: a gate of a former opening holds up no press. */
  life: AbortSignal;
}

let current: ExclusiveRun | undefined;

onSessionEnd(() => {
  current = undefined;
});

export const isGateRunning = () => current?.kind === 'gate' && !current.life.aborted;

/**
 * Calls `run`, unless a gate or a logout is running. But a logout ends a running gate. After each `await`, a gate must ask
 * `mayGoOn`, which is false once a logout has taken over or the session has ended.
 */
export async function runExclusively(
  kind: ExclusiveRun['kind'],
  run: (mayGoOn: () => boolean) => Promise<void>,
): Promise<void> {
  if (current?.kind === 'logout' || (kind === 'gate' && isGateRunning())) return;
  const started: ExclusiveRun = {kind, life: frameLife()};
  current = started;
  try {
    await run(() => current === started);
  } finally {
    if (current === started) current = undefined;
  }
}
