import {type Ref, useImperativeHandle, useRef} from 'react';
import {WebView} from 'react-native-webview';

export interface WebPageProps {
  uri: string;
  /** Sent with the request for the first page. */
  headers?: Record<string, string>;
  userAgent?: string;
  /** Run before a page's content loads, and after; only over HTTPS, in pages of the same origin as `uri`. */
  script?: string;
  scriptAfterLoad?: string;
  /** What a page says through `window.ReactNativeWebView.postMessage`. */
  onMessage?(text: string): void;
  onLoadStart?(): void;
  onLoadEnd?(): void;
  onError?(): void;
  ref?: Ref<WebPageHandle>;
}

export interface WebPageHandle {
  goBack(): void;
  /** Runs a script in the current page, if that is of the same origin as `uri`. */
  run(script: string): void;
  /** Sends the page a message. */
  post(text: string): void;
}

export function WebPage({
  uri,
  headers,
  userAgent,
  script = '',
  scriptAfterLoad = '',
  onMessage,
  onLoadStart,
  onLoadEnd,
  onError,
  ref,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  const origin = /^https:\/\/[^/?#]+/i.exec(uri)?.[0].toLowerCase();
  const onlyThere = (text: string) => `if (location.origin === ${JSON.stringify(origin)}) {${text}\n} true;`;
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    run: text => view.current?.injectJavaScript(onlyThere(text)),
    post: text => view.current?.postMessage(text),
  }));
  return (
    <WebView
      ref={view}
      source={{uri, headers}}
      userAgent={userAgent}
      injectedJavaScriptBeforeContentLoaded={onlyThere(script)}
      injectedJavaScript={onlyThere(scriptAfterLoad)}
      onMessage={({nativeEvent}) => onMessage?.(nativeEvent.data)}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={onError}
    />
  );
}
