import { useState } from 'react';

import { type DocumentTypeRow, loadDocumentTypes } from '@/services/documentTypes';

interface Host {
  /** Shows or hides the screen's loading cover. */
  setLoading: (isLoading: boolean) => void;
  showMessage: (code: 'error_interno') => void;
}

export interface DocumentTypes {
  /** Empty until it is loaded. */
  list: readonly DocumentTypeRow[];
  /** Answers whether the list is there now. */
  load: () => Promise<boolean>;
  /** The same for a member who waits for it, and who hears of a failure. */
  loadAgain: () => Promise<boolean>;
}

/** The document types that a screen lets the member choose from, in a `DocumentTypeField`. */
export function useDocumentTypes({ setLoading, showMessage }: Host): DocumentTypes {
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
