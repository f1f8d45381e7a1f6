import { useRef } from 'react';

import { BaseWebView } from './baseWebView';
import { openUrl } from './links';

export interface VideoPlayerProps {
  /** Of the video site's own player. */
  url: string;
  title: string;
  /** A page of the insurer, which the site is told as the one that shows the video. */
  site: string;
}

/** Opened by itself the player refuses: it wants to know on which page it stands. So it gets one. */
const pageWith = (url: string) =>
  `<!DOCTYPE html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { display: block; width: 100%; height: 100%; margin: 0; border: 0; background: #000 }</style>
<iframe src="${url}" allow="encrypted-media; fullscreen; picture-in-picture" allowfullscreen
  referrerpolicy="strict-origin-when-cross-origin"></iframe>`;

/** A video, which plays once the member starts it. */
export function VideoPlayer({ url, title, site }: VideoPlayerProps) {
  const isLoaded = useRef(false);
  return (
    <BaseWebView
      source={{ html: pageWith(url), baseUrl: site }}
      accessibilityLabel={title}
      allowsFullscreenVideo
      // The player's links would ask for a window of their own.
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url: address, isTopFrame }) => {
        if (!isLoaded.current || isTopFrame === false) return true;
        void openUrl(address);
        return false;
      }}
      onLoad={() => {
        isLoaded.current = true;
      }}
    />
  );
}
