const TimeOutValue = 500;

/** Waited before the host opens its payment page or its result screen. */
export const handOverPause = () => new Promise<void>(resolve => setTimeout(resolve, TimeOutValue));
