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

const environmentValues: EnvironmentRow = rows[configuracionAmbiente.AMBIENTE]();

/** Built-in values of the build's environment. Values of `constantesLocales` override them. */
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
  ...environmentValues,
} as const;
