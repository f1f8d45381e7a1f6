import { configuracionAmbiente } from '@/core/environment';

import * as common from '../common';
import { contact } from './contact';
import { limits } from './limits';
import { mails } from './mails';
import { messages } from './messages';
import { paths } from './paths';
import { type EnvironmentRow, rows } from './rows';
import { screens } from './screens';
import { structured } from './structured';

const row: EnvironmentRow = rows[configuracionAmbiente.AMBIENTE]();

/** Built-in values of the build's environment. Those of `constantesLocales` go before them. */
export const constantesAmbiente = {
  ...common.storageKeys,
  ...common.requests,
  ...common.texts,
  ...limits,
  ...contact,
  ...paths,
  ...messages,
  ...screens,
  ...structured,
  ...mails,
  ...row,
} as const;
