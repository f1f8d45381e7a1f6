import { useKeepAwake } from 'expo-keep-awake';

export const useKeepScreenOn = () =>
  // If Android ends the activity, `expo-keep-awake` keeps the tag, and ignores later calls. Because the tag is fixed,
  // the next component with this hook removes it on unmounting.
  useKeepAwake('sending', { suppressDeactivateWarnings: true });
