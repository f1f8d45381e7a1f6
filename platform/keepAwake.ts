import { useKeepAwake } from 'expo-keep-awake';

/** Keeps the screen on while the component is mounted, if the phone can. */
export const useKeepScreenOn = () =>
  // The package identifies each use by a tag. If Android ends the activity during a use, its tag is never removed, and
  // later uses don't keep the screen on. With a fixed tag, the next use removes the old tag when it ends, so only that
  // use is affected.
  useKeepAwake('sending', { suppressDeactivateWarnings: true });
