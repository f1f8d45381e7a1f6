import { useRef } from 'react';

import { BaseWebView } from './baseWebView';
import { openUrl } from './links';

export interface VideoPlayerProps {
  /** The URL of the video site's own player. */
  url: string;
  title: string;
  /** A page of the insurer. The video site sees it as the page that embeds the player. */
  site: string;
}

/** The player only works in a frame, because it checks which page embeds it. */
const pageWith = (url: string) =>
  `<!DOCTYPE html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { display: block; width: 100%; height: 100%; margin: 0; border: 0; background: #000 }</style>
<iframe src="${url}" allow="encrypted-media; fullscreen; picture-in-picture" allowfullscreen
  referrerpolicy="strict-origin-when-cross-origin"></iframe>`;

export function VideoPlayer({ url, title, site }: VideoPlayerProps) {
  const isLoaded = useRef(false);
  return (
    <BaseWebView
      source={{ html: pageWith(url), baseUrl: site }}
      accessibilityLabel={title}
      allowsFullscreenVideo
      // The player's links open new windows. Without support for these, the links reach the handler below.
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url: linkUrl, isTopFrame }) => {
        if (!isLoaded.current || isTopFrame === false) return true;
        void openUrl(linkUrl);
        return false;
      }}
      onLoad={() => {
        isLoaded.current = true;
      }}
    />
  );
}
