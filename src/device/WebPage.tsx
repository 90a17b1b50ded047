import {type Ref, useImperativeHandle, useRef} from 'react';
import {WebView} from 'react-native-webview';
import {openLink} from './links';

export interface WebPageProps {
  uri: string;
  /** Sent with the request for the first page. */
  headers?: Record<string, string>;
  userAgent?: string;
  /** Run before a page's content loads, and after; only over HTTPS, in pages of the same origin as `uri`. */
  script?: string;
  scriptAfterLoad?: string;
  /** What a page of that origin says through `window.ReactNativeWebView.postMessage`. */
  onMessage?(text: string): void;
  onLoadEnd?(): void;
  onError?(): void;
  ref?: Ref<WebPageHandle>;
}

export interface WebPageHandle {
  /** Runs a script in the current page, if that is of the same origin as `uri`. */
  run(script: string): void;
  /** Sends the current page a message, if that is of the same origin as `uri`. */
  post(text: string): void;
}

const secureOriginOf = (address: string) =>
  /^https:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase().replace(/:443$/, '');

export function WebPage({
  uri,
  headers,
  userAgent,
  script = '',
  scriptAfterLoad = '',
  onMessage,
  onLoadEnd,
  onError,
  ref,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  const origin = secureOriginOf(uri);
  const onlyThere = (text: string) => `if (location.origin === ${JSON.stringify(origin)}) {${text}\n} true;`;
  const run = (text: string) => view.current?.injectJavaScript(onlyThere(text));
  useImperativeHandle(ref, () => ({
    run,
    // The same event as that of the library's `postMessage`, which would reach any page.
    post: data => run(`document.dispatchEvent(new MessageEvent('message', ${JSON.stringify({data})}));`),
  }));
  return (
    <WebView
      ref={view}
      source={{uri, headers}}
      userAgent={userAgent}
      injectedJavaScriptBeforeContentLoaded={onlyThere(script)}
      injectedJavaScript={onlyThere(scriptAfterLoad)}
      onMessage={({nativeEvent: {url, data}}) => {
        if (origin && secureOriginOf(url) === origin) onMessage?.(data);
      }}
      onLoadEnd={onLoadEnd}
      onError={onError}
      // Else a link that asks for a window of its own does nothing.
      onOpenWindow={({nativeEvent}) => openLink(nativeEvent.targetUrl)}
    />
  );
}
