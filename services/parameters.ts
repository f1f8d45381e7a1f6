import {
  getStringConstants,
  GlobalData,
  parameter,
  type ParameterEntry,
  type ParameterName,
  saveStringConstants,
  transformDataParams,
} from '@/core/store';

import { toPromise } from './answer';
import { getDynamicListDataNEW } from './dynamicLists';

/** These stay in memory and are never saved. */
const SECRETS = ['HEADER_MTF_USER_PAYLOAD_ID', 'HEADER_MTF_PASSWORD_PAYLOAD_ID'];

export interface LoadedParameters {
  /** As saved: with trimmed names, and without secrets. */
  parameters: Record<string, string>;
  isSaved: boolean;
}

const isEntry = (entry?: ParameterEntry) => typeof entry?.name === 'string' && (entry.value ?? null) !== null;

export async function loadParameters(): Promise<LoadedParameters | undefined> {
  const [answer, isError] = await toPromise(getDynamicListDataNEW);
  if (isError || !Array.isArray(answer.ParametrosEpsAPP)) return undefined;

  const entries: ParameterEntry[] = answer.ParametrosEpsAPP.filter(isEntry);
  const named = entries.map(({ name, value }) => ({ name: name.trim(), value }));
  const parameters = transformDataParams(named.filter(({ name }) => !SECRETS.includes(name)));
  // Parameters that are no longer in the list get their built-in values back.
  const former = Object.keys(await getStringConstants()).map((name) => [name, parameter(name as ParameterName, {})]);
  GlobalData.addStringConstants({ ...Object.fromEntries(former), ...transformDataParams(entries), ...parameters });
  return { parameters, isSaved: await saveStringConstants(parameters) };
}
