/** Runs something after a moment, because a real device takes time too. */
export const soon = (run: () => void, ms = 300) => void setTimeout(run, ms);
