/*
 * Joins the operation lists of the individual areas into one flat array, in the order written
 * below. Importing it also runs the top-level code of those modules, so the map library file is
 * read and the mail settings are looked up before the array exists.
 */
import type { Operation } from '../operation';

import { accounts } from './accounts';
import { authorizations } from './authorizations';
import { basicDataChanges } from './basicDataChanges';
import { booking } from './booking';
import { careNetwork } from './careNetwork';
import { certificates } from './certificates';
import { clinical } from './clinical';
import { contracts } from './contracts';
import { directory } from './directory';
import { dynamicLists } from './dynamicLists';
import { familyGroup } from './familyGroup';
import { fileRequests } from './fileRequests';
import { fileServer } from './fileServer';
import { geocoding } from './geocoding';
import { invoices } from './invoices';
import { maps } from './maps';
import { memberCards } from './memberCards';
import { notificationEmail } from './notificationEmail';
import { outside } from './outside';
import { parameters } from './parameters';
import { personalData } from './personalData';
import { portraits } from './portraits';
import { secureDevices } from './secureDevices';
import { signIn } from './signIn';
import { tokens } from './tokens';

/**
 * A new area needs both an import above and a spread here, otherwise its operations are absent
 * from the array. Nothing at this point looks for duplicate names or paths.
 */
export const operations: Operation[] = [
  ...tokens,
  ...parameters,
  ...outside,
  ...geocoding,
  ...maps,
  ...dynamicLists,
  ...signIn,
  ...accounts,
  ...secureDevices,
  ...portraits,
  ...contracts,
  ...familyGroup,
  ...invoices,
  ...personalData,
  ...basicDataChanges,
  ...directory,
  ...memberCards,
  ...careNetwork,
  ...authorizations,
  ...clinical,
  ...booking,
  ...notificationEmail,
  ...fileServer,
  ...certificates,
  ...fileRequests,
];
