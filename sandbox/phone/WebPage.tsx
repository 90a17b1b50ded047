import {useImperativeHandle, useRef} from 'react';
import type {WebPageProps} from '@/device/WebPage';
import {toSandbox} from '../bank/toSandbox';

type PageWindow = Window & {eval(script: string): void; ReactNativeWebView?: object};

/** An `iframe` can't run a script before its page, so both scripts run once the page has loaded. */
export function WebPage({uri, script = '', scriptAfterLoad = '', onMessage, onLoadEnd, ref}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const address = toSandbox(uri);
  // Undefined while the browser shows a page of its own, as after a lost connection.
  const pageWindow = () => frame.current?.contentDocument?.defaultView as PageWindow | null | undefined;
  /** The current page, if it is of the host that the frame was opened for. */
  const ownPage = () => {
    const [, host] = /^(\/bank\/[^/]+\/)/.exec(address) ?? [];
    const page = pageWindow();
    return host && page?.location.pathname.startsWith(host) ? page : undefined;
  };
  const run = (text: string) => void ownPage()?.eval(text);
  useImperativeHandle(ref, () => ({
    run,
    post: text => ownPage()?.postMessage(text, '*'),
  }));
  return (
    <iframe
      ref={frame}
      title="Web page"
      src={address}
      style={{flex: 1, border: 0, backgroundColor: '#ffffff'}}
      onLoad={() => {
        const page = pageWindow();
        if (page) page.ReactNativeWebView = {postMessage: (text: string) => ownPage() && onMessage?.(text)};
        run(script);
        run(scriptAfterLoad);
        onLoadEnd?.();
      }}
    />
  );
}
