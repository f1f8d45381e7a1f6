import { LoadingPicture } from './LoadingPicture';

/** Takes the place of a screen's content while the member is told that there is no access. */
export function BackgroundDenegado() {
  return <LoadingPicture aria-hidden />;
}
