import { LoadingPicture } from './LoadingPicture';

/** Replaces a screen's content while a message explains why it is unavailable. */
export function BackgroundDenegado() {
  return <LoadingPicture aria-hidden />;
}
