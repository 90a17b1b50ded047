// What a feature writes in `scenes/<feature>.tsx` to have its speed measured: `export const scenes: Scenes`.
import type {Stage} from './stage';

/** Opens the right screen on a phone that was just turned on, then calls `measure`. It is played several times. */
export type Play = (stage: Stage) => Promise<void>;

export interface Scene {
  own: Play;
  /** What `own` is compared with. "small app" is the start of `smallApp.tsx`, up to its screen. */
  against?: Play | 'small app';
  /** The greatest allowed ratio of `own` to `against`, for the time and for the components rendered. */
  aim?: number;
  /**
   * The greatest allowed counts in a step: `components` rendered, `modules` evaluated, and whatever the play counts.
   */
  atMost?: Record<string, number>;
  /** Code that may not be evaluated: a name for it, and a pattern of its paths from the project's root. */
  without?: Record<string, RegExp>;
  /** The time includes the waiting for timers and for the bank, which takes 100 ms a call. */
  withWaiting?: boolean;
}

/** The scenes of a feature, each under a title that says what it measures. */
export type Scenes = Record<string, Scene>;
