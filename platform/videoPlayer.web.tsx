import type { VideoPlayerProps } from './videoPlayer';

/** The browser itself tells the player which page embeds it. */
export const VideoPlayer = ({ url, title }: VideoPlayerProps) => (
  <iframe
    src={url}
    title={title}
    allow="encrypted-media; fullscreen; picture-in-picture"
    style={{ flex: 1, border: 0 }}
  />
);
