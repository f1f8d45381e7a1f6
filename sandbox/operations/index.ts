import type { Operation } from '../operation';

import { accounts } from './accounts';
import { contracts } from './contracts';
import { outside } from './outside';
import { parameters } from './parameters';
import { portraits } from './portraits';
import { secureDevices } from './secureDevices';
import { signIn } from './signIn';
import { tokens } from './tokens';

/** Everything that the sandbox answers for the insurer. */
export const operations: Operation[] = [
  ...tokens,
  ...parameters,
  ...outside,
  ...signIn,
  ...accounts,
  ...secureDevices,
  ...portraits,
  ...contracts,
];
