import { dedupeInFlight } from '@/core/dedupeInFlight';
import { getValueFromAsyncStorage, setValueToAsyncStorage } from '@/core/store';

import { listOf, toPromise } from './answer';
import { getDynamicListData } from './dynamicLists';

const LIST = 'TiposDocumento';

export interface DocumentTypeRow {
  Code: string;
  Label: string;
  IdTipoDocumento?: string | number;
}

/** Never returns an empty list. If one were stored, members could never choose a type again. */
function typesIn(list: unknown): DocumentTypeRow[] | undefined {
  const types = listOf(list as DocumentTypeRow[]).filter(({ Code, Label }) => Code && Label);
  return types.length > 0 ? types : undefined;
}

async function fetchDocumentTypes(): Promise<DocumentTypeRow[] | undefined> {
  const stored = typesIn(await getValueFromAsyncStorage(LIST));
  if (stored) return stored;
  const [answer, isError] = await toPromise((callback) => getDynamicListData(LIST, callback, 1, true));
  const types = isError ? undefined : typesIn(answer[LIST]);
  if (types) await setValueToAsyncStorage(LIST, types);
  return types;
}

export const loadDocumentTypes = dedupeInFlight(fetchDocumentTypes);
