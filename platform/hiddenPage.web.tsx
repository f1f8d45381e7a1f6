import { useEffect, useRef } from 'react';

import type { HiddenPageProps } from './hiddenPage';

/** Gives the frame the channel that a web view brings along. */
const channel = `window.ReactNativeWebView = {
  postMessage: (text) => parent.postMessage(text, window.origin),
};`;

/** A frame of the app's own origin. Its text cannot fail to load, so only messages come from it. */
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
