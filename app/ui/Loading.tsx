import { Modal, Platform } from 'react-native';

import { LoadingPicture } from './LoadingPicture';

const LABEL = 'Cargando';

export interface LoadingProps {
  /** Renders the cover in the screen, not in a modal, so that messages appear on top and the back button works. */
  isInline?: boolean;
}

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
