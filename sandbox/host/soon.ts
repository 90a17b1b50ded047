/** Some things take a moment, as with a real device. */
export const soon = (run: () => void, ms = 300) => void setTimeout(run, ms);
