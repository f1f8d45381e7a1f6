import { open } from 'react-native-file-viewer-turbo';

/** Opens a PDF with what the phone has for it, and fails when that is nothing. */
export const viewDocument = (address: string): Promise<void> =>
  // Android lets the member choose the app, and suggests some where there is none.
  open(address, { showOpenWithDialog: true, showAppsSuggestions: true });
