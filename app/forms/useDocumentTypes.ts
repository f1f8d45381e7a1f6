import { useState } from 'react';

import { type DocumentTypeRow, loadDocumentTypes } from '@/services/documentTypes';

interface ScreenCallbacks {
  setLoading: (isLoading: boolean) => void;
  showMessage: (code: 'error_interno') => void;
}

export interface DocumentTypes {
  list: readonly DocumentTypeRow[];
  /** Returns whether the list has loaded. */
  load: () => Promise<boolean>;
  /** Like `load`, but with a loading cover, and with a message if it fails. */
  loadAgain: () => Promise<boolean>;
}

export function useDocumentTypes({ setLoading, showMessage }: ScreenCallbacks): DocumentTypes {
  const [list, setList] = useState<readonly DocumentTypeRow[]>([]);

  async function load() {
    const types = await loadDocumentTypes();
    if (types) setList(types);
    return types !== undefined;
  }

  async function loadAgain() {
    setLoading(true);
    const isLoaded = await load();
    setLoading(false);
    if (!isLoaded) showMessage('error_interno');
    return isLoaded;
  }

  return { list, load, loadAgain };
}
