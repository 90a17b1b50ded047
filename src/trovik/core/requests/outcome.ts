// How a request of the field staff's app has ended, whichever client has sent it.

/** Nobody has been told of a failure yet: the caller shows its `message`, or leaves it. */
export type Outcome<Value = unknown> =
  | {end: 'accepted'; value: Value; message?: undefined}
  /**
   * The bank has said no. Only `runRequest` and `runQuietly` add a `value` that came all the same, the latter the
   * `code`.
   */
  | {end: 'refused'; message: string; code?: number | string; value?: Value}
  /** Nothing was sent: there is no connection ("offline"), or the request couldn't be built ("unsent"). */
  | {end: 'offline' | 'unsent'; message: string; value?: undefined}
  /** No reply came, or none that can be read. The bank may have done what it was asked. */
  | {end: 'lost'; message: string; value?: undefined}
  /**
   * There is nothing left to tell. "expired": the session is over, and the user knows. "dropped": another call was
   * running. "stopped": nobody waits for the request any more, or the user knows what it lacked, such as a position.
   */
  | {end: 'expired' | 'dropped' | 'stopped'; message?: undefined; value?: undefined};

export type Failure = Exclude<Outcome<never>, {end: 'accepted'}>;

/** The same once the user has been told of a failure, so that there is no `message` left to show. */
export type ToldOutcome<Value = unknown> = {message?: undefined} & (
  | {end: 'accepted'; value: Value}
  | {end: 'refused'; value?: Value}
  | {end: Exclude<Failure['end'], 'refused'>; value?: undefined}
);

/** Whether the bank itself has said yes or no. */
export const isAnswered = ({end}: {end: Outcome['end']}) => end === 'accepted' || end === 'refused';
