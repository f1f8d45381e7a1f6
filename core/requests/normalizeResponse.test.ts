import { normalizeResponse } from './normalizeResponse';

test('named fields are lists at any depth, whatever has come in their place, and null is nothing', () => {
  const body = { people: [{ phones: '601', mail: null, notes: '' }, null, { phones: [1, null, 2] }], homes: null, towns: { name: 'X' } };
  expect(normalizeResponse({ body }, ['people', 'phones', 'homes', 'towns', 'missing'])).toStrictEqual({
    body: { people: [{ phones: ['601'], notes: '' }, { phones: [1, 2] }], homes: [], towns: [{ name: 'X' }] },
  });
});
