// What the network bridges of the merchant's and the retailer's host take, and what they answer.

export enum RequestType {
  GET = 0,
  POST = 1,
  PUT = 2,
  /** The retailer's host only. */
  DELETE = 3,
}

/** Values by name, for the host or the bank. Most are passed on unread. */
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
  /** In seconds, only for the merchant's host. Missing: the host's own limits. */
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

/** `isSuccess` means that the service has replied with an HTTP status below 500. The reply tells whether it refuses. */
export type BridgeResult<Reply = ResponseEnvelope> =
  {isSuccess: true; response?: Reply} | {isSuccess: false; error?: BridgeError};
