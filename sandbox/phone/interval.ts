/**
 * Wraps the platform's timers; Number turns the timer object of Node into an id that clearInterval
 * accepts.
 */
export const startInterval = (run: () => void, ms: number): number => Number(setInterval(run, ms));

export const stopInterval = (id: number): void => clearInterval(id);

/**
 * Promise callbacks already waiting run before this one.
 */
export const afterThisTurn = (run: () => void): void => void setTimeout(run, 0);
