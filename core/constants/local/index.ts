import * as common from '../common';
import { accessTexts } from './accessTexts';
import { requests } from './requests';
import { storageKeys } from './storageKeys';
import { tables } from './tables';
import { texts } from './texts';

/** Built-in parameters that are the same in every build. */
export const constantesLocales = {
  ...common.storageKeys,
  ...common.requests,
  ...common.texts,
  MSG_VALIDATE_REQUIRED_FIELD: JSON.stringify(common.validationMessages),
  ...storageKeys,
  ...requests,
  ...accessTexts,
  ...texts,
  ...tables,
} as const;
