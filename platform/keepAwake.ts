import { useKeepAwake } from 'expo-keep-awake';

/** Keeps the screen on while the component is mounted, if the phone can. */
export const useKeepScreenOn = () =>
  // On Android, the lock can't be released once the activity has ended. With a fixed tag, the next use releases it.
  useKeepAwake('sending', { suppressDeactivateWarnings: true });
