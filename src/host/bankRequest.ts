// What the network bridges of the merchant's and the retailer's host take and answer.

export enum RequestType {
  GET = 0,
  POST = 1,
  PUT = 2,
  /** The retailer's host only. */
  DELETE = 3,
}

/** Values by name, as host and bank want them: mostly passed on unread. */
export type Payload = Record<string, unknown>;

export interface BankRequest {
  requestType: RequestType;
  /** Relative to the host's own service base, or a whole address. */
  path: string;
  params: Record<string, string>;
  payload: Payload;
  additionalHeaders: Record<string, string>;
  /** The host encrypts the body and decrypts the reply. */
  isEncryptedRequest: boolean;
  /** In seconds; the merchant's host only. Without them it takes its own. */
  connectionTimeout?: number;
  socketTimeout?: number;
}

export interface ResponseEnvelope<Data = unknown> {
  meta?: {status?: number | string; code?: string; description?: string};
  data?: Data;
}

export interface BridgeError {
  messageText?: string;
  /** After a payment: the host's next session token. */
  token?: string;
}

/** A refusal by the service is a success here: the reply tells it. */
export type BridgeResult<Reply = ResponseEnvelope> =
  {isSuccess: true; response?: Reply} | {isSuccess: false; error?: BridgeError};
