import { getValueFromAsyncStorage, setValueToAsyncStorage } from '@/core/store';

import { answerTo } from './answer';
import { getDynamicListData } from './dynamicLists';

const LIST = 'TiposDocumento';

/** A document type, as the insurer lists it. */
export interface DocumentTypeRow {
  Code: string;
  Label: string;
  IdTipoDocumento?: string | number;
}

/** An empty list, once kept, would leave the member nothing to choose from for good. */
const hasRows = (list: unknown): list is DocumentTypeRow[] => Array.isArray(list) && list.length > 0;

async function fetchDocumentTypes(): Promise<DocumentTypeRow[] | undefined> {
  const stored = await getValueFromAsyncStorage(LIST);
  if (hasRows(stored)) return stored;
  const [answer, isError] = await answerTo((callback) => getDynamicListData(LIST, callback, 1, true));
  const types = isError ? undefined : answer[LIST];
  if (!hasRows(types)) return undefined;
  await setValueToAsyncStorage(LIST, types);
  return types;
}

let request: ReturnType<typeof fetchDocumentTypes> | undefined;

/** Nothing when they could not be fetched. Whoever asks again meanwhile waits for the same answer. */
export function loadDocumentTypes() {
  request ??= fetchDocumentTypes().finally(() => {
    request = undefined;
  });
  return request;
}
