// How a request of the field staff's app has ended, whichever client has sent it.

/** Nobody has been told of a failure yet: the caller shows its `message`, or leaves it. */
export type Outcome<Value = unknown> =
  | {end: 'accepted'; value: Value; message?: undefined}
  /**
   * The bank has said no. Only `runRequest` and `runQuietly` add a `value` that came all the same, the latter the
   * `code`.
   */
  | {end: 'refused'; message: string; code?: number | string; value?: Value}
  /**
   * "unsent": there is no connection, or the request couldn't be built. "lost": no reply came, or none that can be
   * read. The bank may have done what it was asked.
   */
  | {end: 'unsent' | 'lost'; message: string; value?: undefined}
  /** There is nothing left to tell: another call was running, nobody waits for this one, or the user knows why. */
  | {end: 'stopped'; message?: undefined; value?: undefined};

export type Failure = Exclude<Outcome<never>, {end: 'accepted'}>;

/** The same once the user has been told of a failure, so that there is no `message` left to show. */
export type ToldOutcome<Value = unknown> = {message?: undefined} & (
  | {end: 'accepted'; value: Value}
  | {end: 'refused'; value?: Value}
  | {end: Exclude<Failure['end'], 'refused'>; value?: undefined}
);

/** Whether the bank itself has said yes or no. */
export const isAnswered = ({end}: {end: Outcome['end']}) => end === 'accepted' || end === 'refused';
