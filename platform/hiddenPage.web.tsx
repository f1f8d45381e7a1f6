import { useEffect, useRef } from 'react';

import type { HiddenPageProps } from './hiddenPage';

/** The object that pages in a web view use to send messages. Frames don't have it. */
const channel = `window.ReactNativeWebView = {
  postMessage: (text) => parent.postMessage(text, window.origin),
};`;

/** HTML in a frame can't fail to load, so `onError` and `onHttpError` are never called. */
export function HiddenPage({ html, script, onMessage }: HiddenPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    const receive = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) onMessage(data);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  return (
    <iframe
      ref={frame}
      srcDoc={`<!DOCTYPE html><script>${channel}${script}</script>${html}`}
      style={{ display: 'none' }}
      aria-hidden
      title=""
    />
  );
}
