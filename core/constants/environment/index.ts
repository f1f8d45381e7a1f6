/*
 * Merges the shared groups, the groups of this folder and the row of the current environment into
 * one flat object. Later spreads win over earlier ones, so the order decides which value a
 * repeated key gets, and the environment's row comes last.
 */
import { configuracionAmbiente } from '@/core/environment';

import * as common from '../common';
import { contact } from './contact';
import { jsonValues } from './jsonValues';
import { limits } from './limits';
import { mails } from './mails';
import { messages } from './messages';
import { paths } from './paths';
import { type EnvironmentRow, rows } from './rows';
import { screens } from './screens';

/**
 * The row is a function, so it is looked up and called once, at load time; a name without a row
 * would throw here.
 */
const environmentValues: EnvironmentRow = rows[configuracionAmbiente.AMBIENTE]();

/** Built-in parameters for the build's environment (`PRE` or `PROD`). Those in `constantesLocales` override them. */
export const constantesAmbiente = {
  ...common.storageKeys,
  ...common.requests,
  ...common.texts,
  ...limits,
  ...contact,
  ...paths,
  ...messages,
  ...screens,
  ...jsonValues,
  ...mails,
  ...environmentValues,
} as const;
