/*
 * Tests which stored values count as a signed-in person, and when a fresh record replaces the
 * stored one. Storage is written and read through the real functions, while the request is mocked.
 */
import { callService } from '@/core/requests';
import { setMultiValuesFromAsyncStorage } from '@/core/store';

import { refreshSignedInPerson, signedInPerson } from './signedInPerson';

// The rest of the module stays real, including what turns a bad answer into a failure.
jest.mock('@/core/requests', () => ({ ...jest.requireActual('@/core/requests'), callService: jest.fn() }));

const person = (numIdentificacion: string, mail = '') => ({
  datosBasicosGenericos: { tipoIdentificacion: 'PA', numIdentificacion, mail },
});
const stored = person('AB12');
const store = (persona: unknown) =>
  setMultiValuesFromAsyncStorage({ persona, tipoDocumento: 'PA', identificacion: 'AB12' });

// In order: nothing, broken JSON, no basic data, null basic data and an empty document number.
test.each([[null], ['{'], [{}], [{ datosBasicosGenericos: null }], [person('')]])('%j does not count as a stored person', async (persona) => {
  await store(persona);
  expect(await signedInPerson()).toBeUndefined();
});

const fresh = person('AB12', 'nueva@arvelia.example');

test.each([
  ['replaces the stored one', { persona: [fresh] }, true, fresh, fresh],
  ['is not stored if it arrives too late', { persona: [fresh] }, false, fresh, stored],
  ['without a person is a failure', { persona: [] }, true, 'ServiceFailure', stored],
])("the insurer's record %s", async (_case, dataBody, isCurrent, answer, kept) => {
  await store(stored);
  jest.mocked(callService).mockResolvedValue({ status: 200, dataBody });
  // A failure is turned into its name, so that one comparison serves both outcomes.
  expect(await refreshSignedInPerson(() => isCurrent).catch(({ name }) => name)).toEqual(answer);
  expect(await signedInPerson()).toEqual(kept);
  // The document in the address comes from the separately stored type and number.
  const url = expect.stringContaining('/tipoidentificacion/PA/numidentificacion/AB12/primernombre/null/');
  expect(callService).toHaveBeenCalledWith(expect.objectContaining({ url, relay: false }));
});
