// How a request of the field staff's app has ended, whichever client has sent it.

/** Nobody has been told of a failure yet, except of "expired": the caller shows its `message`, or leaves it. */
export type Outcome<Value = unknown> =
  | {end: 'accepted'; value: Value}
  /** The bank has said no. */
  | {end: 'refused'; message: string}
  /** Nothing was sent: there is no connection ("offline"), or the request couldn't be built ("unsent"). */
  | {end: 'offline' | 'unsent'; message: string}
  /** The bank may have done what it was asked: no reply came that counts ("lost"), or one that can't be read. */
  | {end: 'lost' | 'unreadable'; message: string}
  /** The session is over, and the user has been told ("expired"). Another call was running ("dropped"). Nobody waits for
   * the request any more ("stopped"). */
  | {end: 'expired' | 'dropped' | 'stopped'};

export type Failure = Exclude<Outcome<never>, {end: 'accepted'}>;

/** An outcome whose failure has been shown to the user already, so there is no `message` left to show. */
export type ToldOutcome<Value = unknown> = {end: 'accepted'; value: Value} | {end: Failure['end']};
