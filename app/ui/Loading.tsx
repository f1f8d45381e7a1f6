import { Modal, Platform } from 'react-native';

import { LoadingPicture } from './LoadingPicture';

const LABEL = 'Cargando';

export interface LoadingProps {
  /** For a cover that a message stands before: drawn in the screen, it leaves the back button to message and screen. */
  isInline?: boolean;
}

/** Covers the screen while it waits for a service. The back button does nothing then. */
export function Loading({ isInline = false }: LoadingProps) {
  const picture = <LoadingPicture accessible accessibilityViewIsModal role="progressbar" aria-label={LABEL} />;
  if (isInline || Platform.OS === 'ios') return picture;
  return (
    <Modal
      visible
      transparent
      animationType="none"
      presentationStyle="overFullScreen"
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={LABEL}
    >
      {picture}
    </Modal>
  );
}
