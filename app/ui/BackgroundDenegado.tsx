import { LoadingPicture } from './LoadingPicture';

/** Replaces a screen's content while a message explains why the content is unavailable. */
export function BackgroundDenegado() {
  return <LoadingPicture aria-hidden />;
}
