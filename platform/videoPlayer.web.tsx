import type { VideoPlayerProps } from './videoPlayer';

/** The browser tells the player itself on which page it stands. */
export const VideoPlayer = ({ url, title }: VideoPlayerProps) => (
  <iframe
    src={url}
    title={title}
    allow="encrypted-media; fullscreen; picture-in-picture"
    style={{ flex: 1, border: 0 }}
  />
);
