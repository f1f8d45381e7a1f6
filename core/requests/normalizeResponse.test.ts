/*
 * Checks one nested body: a listed field that is null becomes an empty list, while a listed field
 * that is absent isn't added.
 */
import { normalizeResponse } from './normalizeResponse';

test('the named fields become lists at any depth, and null values are removed', () => {
  const body = { people: [{ phones: '601', mail: null, notes: '' }, null, { phones: [1, null, 2] }], homes: null, towns: { name: 'X' } };
  expect(normalizeResponse({ body }, ['people', 'phones', 'homes', 'towns', 'missing'])).toStrictEqual({
    body: { people: [{ phones: ['601'], notes: '' }, { phones: [1, 2] }], homes: [], towns: [{ name: 'X' }] },
  });
});
