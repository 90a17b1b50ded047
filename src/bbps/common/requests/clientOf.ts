// Turns an edition's table of requests into functions over its host's network bridge.
import {PixelRatio} from 'react-native';
import {withLimit} from '@/host/askHost';
import {
  type BankRequest,
  type BridgeResult,
  type Payload,
  RequestType,
  type ResponseEnvelope,
} from '@/host/bankRequest';
import {settings} from '@/settings';
import {type Headers, mergeHeaders} from '@/shared/requests/http';

interface RequestKind extends Pick<BankRequest, 'requestType' | 'isEncryptedRequest'> {
  headers?: Headers;
  params?: BankRequest['params'];
  /** Seconds that the host may take to connect, and again to get the reply. */
  timeout?: number;
}

export const plainGet = {requestType: RequestType.GET, isEncryptedRequest: false};
export const encryptedGet = {requestType: RequestType.GET, isEncryptedRequest: true};
export const encryptedPost = {requestType: RequestType.POST, isEncryptedRequest: true};

interface Call<Reply> {
  path: string;
  payload?: Payload;
  headers?: Headers;
  /** Called with an answer that comes after the time limit. Without it, such an answer is ignored. */
  onLate?: (result: BridgeResult<Reply>) => void;
}

/** Never rejects: a host that fails, or is silent until the time limit, gives `NO_ANSWER`. */
type Request = <Reply = ResponseEnvelope>(call: Call<Reply>) => Promise<BridgeResult<Reply>>;

type Bridge = (request: BankRequest, answer: (result: BridgeResult) => void) => void;

export const NO_ANSWER = {isSuccess: false} as const;

const requestOf =
  (createBankRequest: Bridge, {headers: ownHeaders, params = {}, timeout, ...kind}: RequestKind): Request =>
  <Reply>({path, payload = {}, headers, onLate}: Call<Reply>) => {
    const request = {
      ...kind,
      path,
      params,
      payload,
      additionalHeaders: mergeHeaders(ownHeaders, headers),
      connectionTimeout: timeout,
      socketTimeout: timeout,
    };
    const answered = new Promise(answer => createBankRequest(request, answer)).then(
      result => (result ?? NO_ANSWER) as BridgeResult<Reply>,
      () => NO_ANSWER,
    );
    return withLimit(answered, settings.limits.billRequest, NO_ANSWER).catch(() => {
      void answered.then(onLate);
      return NO_ANSWER;
    });
  };

export const clientOf = <Name extends string>(bridge: Bridge, kinds: Record<Name, RequestKind>) =>
  Object.fromEntries(
    Object.entries<RequestKind>(kinds).map(([name, kind]) => [name, requestOf(bridge, kind)]),
  ) as Record<Name, Request>;

const densities = {MDPI: 1, HDPI: 1.5, XHDPI: 2, XXHDPI: 3};

/** Android's name for the screen's density; the bank chooses the categories' icons by it. */
export const screenDensity = () =>
  Object.entries(densities).find(([, ratio]) => PixelRatio.get() <= ratio)?.[0] ?? 'XXXHDPI';
