import { ok, type Operation } from '../operation';

import lists from './dynamicListRows.json';
import { portal } from './portal';

/** Each list has its own operation, so that tests can make a single one fail. */
export const dynamicLists = Object.entries(lists).map(([name, rows]): Operation => ({
  name: `getDynamicListData/${name}`,
  method: 'GET',
  path: `${portal}dynamicddl-rest/getDdl/listName/${name}`,
  token: 'either',
  empty: { [name]: [] },
  handle: () => ok({ [name]: rows }),
}));
