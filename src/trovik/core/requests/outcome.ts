// How a request of the field staff's app has ended, whichever client has sent it.

/** Nobody has been told of a failure yet, except of "expired": the caller shows its `message`, or leaves it. */
export type Outcome<Value = unknown> =
  | {end: 'accepted'; value: Value; message?: undefined}
  /** The bank has said no. Only `runRequest` and `runQuietly` add its `code`, and the `value` that came all the same. */
  | {end: 'refused'; message: string; code?: number | string; value?: Value}
  /** Nothing was sent: there is no connection ("offline"), or the request couldn't be built ("unsent"). */
  | {end: 'offline' | 'unsent'; message: string; value?: undefined}
  /** The bank may have done what it was asked: no reply came that counts ("lost"), or one that can't be read. */
  | {end: 'lost' | 'unreadable'; message: string; value?: undefined}
  /** The session is over, and the user has been told ("expired"). Another call was running ("dropped"). Nobody waits for
   * the request any more, or the user has been told what it lacked, such as a position ("stopped"). */
  | {end: 'expired' | 'dropped' | 'stopped'; message?: undefined; value?: undefined};

export type Failure = Exclude<Outcome<never>, {end: 'accepted'}>;

/**
 * An outcome whose failure has been shown to the user already, so there is no `message` left to show. Nobody is told of
 * "dropped" and "stopped".
 */
export type ToldOutcome<Value = unknown> =
  | {end: 'accepted'; value: Value}
  | {end: 'refused'; value?: Value}
  | {end: Exclude<Failure['end'], 'refused'>; value?: undefined};

/** Whether the bank may have done what it was asked, although no readable reply came. */
export const isInDoubt = ({end}: {end: Outcome['end']}) => end === 'lost' || end === 'unreadable';

/** Whether the bank itself has said yes or no. */
export const isAnswered = ({end}: {end: Outcome['end']}) => end === 'accepted' || end === 'refused';
