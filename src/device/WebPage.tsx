import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {WebView} from 'react-native-webview';
import {openLink} from './links';

export interface WebPageProps {
  uri: string;
  /** Sent with the request for the first page. */
  headers?: Record<string, string>;
  userAgent?: string;
  /** Run before and after a page's content loads, but only over HTTPS, in pages of the same origin as `uri`. */
  script?: string;
  scriptAfterLoad?: string;
  /** Called with what a page of that origin sends through `window.ReactNativeWebView.postMessage`. */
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
  const [lostViews, setLostViews] = useState(0);
  const origin = secureOriginOf(uri);
  const guarded = (text: string) => `if (location.origin === ${JSON.stringify(origin)}) {${text}\n} true;`;
  const run = (text: string) => view.current?.injectJavaScript(guarded(text));
  useImperativeHandle(ref, () => ({
    run,
    // The library's `postMessage` sends the same event, but to any page.
    post: data => run(`document.dispatchEvent(new MessageEvent('message', ${JSON.stringify({data})}));`),
  }));
  return (
    <WebView
      key={lostViews}
      ref={view}
      source={{uri, headers}}
      userAgent={userAgent}
      injectedJavaScriptBeforeContentLoaded={guarded(script)}
      injectedJavaScript={guarded(scriptAfterLoad)}
      onMessage={({nativeEvent: {url, data}}) => {
        if (origin && secureOriginOf(url) === origin) onMessage?.(data);
      }}
      onLoadEnd={onLoadEnd}
      onError={onError}
      // To free memory, Android ends a page's process, mostly behind another app. Its view then stays white for good, so
      // a new one loads the page again. But a page that has crashed by itself would do so again.
      onRenderProcessGone={({nativeEvent}) => {
        if (!nativeEvent.didCrash) setLostViews(lostViews + 1);
      }}
      // By default the library first asks whether there is an app for a link like a phone number, and since Android 11 is
      // told that there is none.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url}) => {
        const isPage = /^(https?|about|blob|data):/i.test(url);
        // The answer goes first: after a quarter of a second without one, the page would load the link itself.
        if (!isPage) queueMicrotask(() => openLink(url));
        return isPage;
      }}
      // Without this, a link that opens a new window does nothing.
      onOpenWindow={({nativeEvent}) => openLink(nativeEvent.targetUrl)}
    />
  );
}
