/**
 * For what many ask for at once, but only one may get. Returns a function that is true for the first call, and false for
 * all others until the running script has ended.
 */
export function firstInTurn(): () => boolean {
  let isTaken = false;
  return () => {
    if (isTaken) return false;
    isTaken = true;
    queueMicrotask(() => {
      isTaken = false;
    });
    return true;
  };
}
