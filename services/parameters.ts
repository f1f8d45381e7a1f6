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

/** They stay in memory. */
const SECRETS = ['HEADER_MTF_USER_PAYLOAD_ID', 'HEADER_MTF_PASSWORD_PAYLOAD_ID'];

export interface LoadedParameters {
  /** By their names without blanks around them, as they are saved. */
  parameters: Record<string, string>;
  isSaved: boolean;
}

const isEntry = (entry?: ParameterEntry) => typeof entry?.name === 'string' && (entry.value ?? null) !== null;

/** Fetches the insurer's parameters, lays them over those in use and saves them. When that fails nothing changes. */
export async function loadParameters(): Promise<LoadedParameters | undefined> {
  const [answer, isError] = await toPromise(getDynamicListDataNEW);
  if (isError || !Array.isArray(answer.ParametrosEpsAPP)) return undefined;

  const entries: ParameterEntry[] = answer.ParametrosEpsAPP.filter(isEntry);
  const named = entries.map(({ name, value }) => ({ name: name.trim(), value }));
  const parameters = transformDataParams(named.filter(({ name }) => !SECRETS.includes(name)));
  // What has left the list is as it was built in again.
  const former = Object.keys(await getStringConstants()).map((name) => [name, parameter(name as ParameterName, {})]);
  GlobalData.addStringConstants({ ...Object.fromEntries(former), ...transformDataParams(entries), ...parameters });
  return { parameters, isSaved: await saveStringConstants(parameters) };
}
