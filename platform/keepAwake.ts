import { useKeepAwake } from 'expo-keep-awake';

export const useKeepScreenOn = () =>
  // If Android ends the activity, `expo-keep-awake` leaves its tag behind, and later calls have no effect. With a fixed
  // tag, the next component that uses this hook removes it on unmounting, so that the hook works again.
  useKeepAwake('sending', { suppressDeactivateWarnings: true });
