import { useKeepAwake } from 'expo-keep-awake';

/** Keeps the screen on while the component is mounted, if the phone can. */
export const useKeepScreenOn = () =>
  // If Android ends the activity while the screen is kept on, `expo-keep-awake` doesn't remove the tag, and later calls
  // have no effect. With a fixed tag, the next component that uses this hook removes it on unmounting, so that the hook
  // works again afterwards.
  useKeepAwake('sending', { suppressDeactivateWarnings: true });
