import { useKeepAwake } from 'expo-keep-awake';

/** Keeps the screen on while the component is mounted, if the phone can. */
export const useKeepScreenOn = () =>
  // On Android, the tag can't be removed once the activity has ended. While a tag is left over, new calls don't keep the
  // screen on. With a fixed tag, the end of the next use removes it, so only that use is affected.
  useKeepAwake('sending', { suppressDeactivateWarnings: true });
