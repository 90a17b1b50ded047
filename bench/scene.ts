// What a feature writes in `scenes/<feature>.tsx` to have its speed measured: `export const scenes: Scenes`.
import type {Stage} from './stage';

/** Gets to the place on a phone that was just turned on, then calls `measure`. It is played several times. */
export type Play = (stage: Stage) => Promise<void>;

export interface Scene {
  own: Play;
  /** What it is compared with; "small app" is the start of `smallApp.tsx`, to its screen. */
  against?: Play | 'small app';
  /** The greatest ratio of the two, for the time and for the components drawn. */
  aim?: number;
  /** The most `components` drawn and `modules` evaluated in a step, and of what the play counts by itself. */
  atMost?: Record<string, number>;
  /** What may not be evaluated: a name for it, and the pattern of its paths from the project's root. */
  without?: Record<string, RegExp>;
  /** The time includes the waiting for timers and for the bank, which takes 100 ms a call. */
  withWaiting?: boolean;
}

/** By what they measure. */
export type Scenes = Record<string, Scene>;
