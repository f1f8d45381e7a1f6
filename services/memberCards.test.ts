/*
 * Checks the card requests and the reading of their answers, with `callService` mocked and the
 * rest of the requests module real. `answer` builds a body in the service's shape, and `answers`
 * makes the mock return it.
 */
import { callService } from '@/core/requests';

import { fetchMemberCardImages, fetchMemberCardPdf } from './memberCards';
import type { ContractBeneficiaryEntry, ContractRecord } from './types';

jest.mock('@/core/requests', () => ({ ...jest.requireActual('@/core/requests'), callService: jest.fn() }));

const call = jest.mocked(callService);
/**
 * The reset also drops recorded calls, so `lastCall` belongs to the current test.
 */
const answers = (dataBody: unknown) => call.mockReset().mockResolvedValue({ status: 200, dataBody });
const answer = (records: unknown, responseDescription = 'OK') => ({
  response: { responseDescription },
  data: [{ records }],
});

/**
 * The quotation mark in the second number shows that the hand-built header is still escaped.
 */
const query = {
  contract: { numContrato: '80' } as ContractRecord,
  holder: { doc: '11', type: '1' },
  persons: ['11', 'A"2'].map((number) => ({ numidentificacionbeneficiario: number }) as ContractBeneficiaryEntry),
};

test('the headers name the people whose cards are requested', async () => {
  answers(answer([{ image: '"AA"', identification: '11' }]));
  expect(await fetchMemberCardImages(query)).toEqual([{ image: 'AA', identification: '11' }]);
  // The mock never builds the headers, so the test calls the function with a token itself.
  expect(await call.mock.lastCall![0].headers!('Bearer x')).toEqual({
    tipoidentificacion: '1',
    numidentificacion: '11',
    numcontrato: '80',
    usuariosdocumento: '[{"idNumber": "11"},{"idNumber": "A\\"2"}]',
    Authorization: 'Bearer x',
    'Content-Type': 'application/json',
  });
});

test.each([
  ['a refusal', {}],
  ['another description', answer([{ image: 'AA' }], 'ERROR')],
  ['no list', { response: { responseDescription: 'OK' }, data: null }],
  ['no picture', answer([{ image: '""' }])],
])('%s leads to neither images nor a PDF', async (_case, body) => {
  answers(body);
  await expect(fetchMemberCardImages(query)).rejects.toThrow();
  // A thrown error and an undefined result both count as no PDF.
  expect(await fetchMemberCardPdf(query).catch(() => undefined)).toBeUndefined();
});
