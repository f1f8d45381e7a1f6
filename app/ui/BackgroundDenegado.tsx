import { LoadingPicture } from './LoadingPicture';

/** Takes the place of a screen's content while the member is told why there is none. */
export function BackgroundDenegado() {
  return <LoadingPicture aria-hidden />;
}
