import { GlobalData, type ParameterEntry, saveStringConstants, transformDataParams } from '@/core/store';

import { answerTo } from './answer';
import { getDynamicListDataNEW } from './dynamicLists';

/** They stay in memory. */
const SECRETS = ['HEADER_MTF_USER_PAYLOAD_ID', 'HEADER_MTF_PASSWORD_PAYLOAD_ID'];

export interface LoadedParameters {
  /** By their names without blanks around them, as they are saved. */
  parameters: Record<string, string>;
  isSaved: boolean;
}

const hasName = (entry?: ParameterEntry) => typeof entry?.name === 'string';

/** Fetches the insurer's parameters, lays them over those in use and saves them. When that fails nothing changes. */
export async function loadParameters(): Promise<LoadedParameters | undefined> {
  const [answer, isError] = await answerTo(getDynamicListDataNEW);
  if (isError || !Array.isArray(answer.ParametrosEpsAPP)) return undefined;

  const entries: ParameterEntry[] = answer.ParametrosEpsAPP.filter(hasName);
  GlobalData.addStringConstants(transformDataParams(entries));

  const named = entries.map(({ name, value }) => ({ name: name.trim(), value }));
  const parameters = transformDataParams(named.filter(({ name }) => !SECRETS.includes(name)));
  return { parameters, isSaved: await saveStringConstants(parameters) };
}
