/*
 * Checks how a member's medical and dental centres are picked from the assigned institutions and
 * completed from the directory, without a real request. `answers` sets what the mocked directory
 * replies, then a test runs one or both finders and compares the centres, or the calls that the
 * mock has recorded. The mock is shared by the tests, so its reply and its count of calls start
 * afresh for each of them.
 */
import { type AssignedIpsRecord, centresOfAffiliation, centresOfMember } from './assignedCentres';
import { consultarDirectorioPersonalizado, type ProviderRecord } from './directory';

// Only the request is replaced. The rest of the module stays real, so these tests also cover how
// `configurarTelefonos` splits phone numbers.
jest.mock('./directory', () => ({ ...jest.requireActual('./directory'), consultarDirectorioPersonalizado: jest.fn() }));

const ask = jest.mocked(consultarDirectorioPersonalizado);
/**
 * Gives the same reply to each query until `answers` is called again.
 */
const answers = (prestadores: unknown, isError = false) =>
  ask.mockImplementation(async (_query, callback) => callback({ prestadores }, isError));

/**
 * The name defaults to the kind, so that a test can tell centres apart by name. The branch code
 * '0101' matches the 101 of `branch` only when both are compared as numbers.
 */
const centre = (tipoPrestador: AssignedIpsRecord['tipoPrestador'], nombreIPS: string = tipoPrestador) =>
  ({ tipoPrestador, nombreIPS, sucursalIPS: '0101', telefono: '6015550131' }) as AssignedIpsRecord;
const plan = { producto: '30', codigoPlan: '1' };

const branch = (photo: string, latitud: string, more: Partial<ProviderRecord> = {}) => ({
  codSucursalPrestador: 101,
  perfil: { urlFoto: photo },
  latitud,
  longitud: '-74.1',
  telefono: 'Tel1: 6015550140 Ext 12Tel2: 3005550140',
  ...more,
});

// `void` drops the mock that `mockReset` returns, because Jest expects a hook to return nothing or
// a promise.
beforeEach(() => void ask.mockReset());

const [medical, dental, mixed] = [centre('MEDICA'), centre('ODONTOLOGICA'), centre('MIXTA')];

// In the third row no centre is "MEDICA", so the mixed one serves the doctor and the dentist with
// a single request, and the assigned dental centre is passed over.
test.each([
  [[dental, medical], ['MEDICA', 'ODONTOLOGICA'], 2],
  [[medical, mixed], ['MEDICA', 'MIXTA'], 2],
  [[dental, mixed], ['MIXTA', 'MIXTA'], 1],
  [[dental], [undefined, 'ODONTOLOGICA'], 1],
  [undefined, [undefined, undefined], 0],
])('finds the medical and the dental centre with as few requests as possible (%#)', async (assigned, names, times) => {
  answers(null);
  const { medico, odontologico } = await centresOfMember(assigned, plan);
  expect([medico?.nombreIPS, odontologico?.nombreIPS]).toEqual(names);
  expect(ask).toHaveBeenCalledTimes(times);
});

test("the directory is searched for the first two words of a centre's name", async () => {
  answers([]);
  for (const name of ['CENTRO MEDICO DEL NORTE', 'CLINICA']) await centresOfMember([centre('MIXTA', name)], plan);
  // A name of one word keeps the space that joins the two words, hence 'CLINICA '.
  expect(ask.mock.calls.map(([{ nombrePrestador }]) => nombrePrestador)).toEqual(['CENTRO MEDICO', 'CLINICA ']);
});

test.each([
  [
    'a branch that is listed twice, once with a position',
    [branch('https://a', '0'), branch('https://b', '4.6'), branch('https://c', '4.7', { codSucursalPrestador: 7 })],
    { telefono: '6015550131', fotoInstitucion: 'https://b', latitud: '4.6' },
    { telefono: '6015550140 Ext 12', fotoInstitucion: 'https://a', latitud: '4.6' },
  ],
  [
    'a branch without a position',
    [branch('https://a', '0.0')],
    { telefono: '6015550131', fotoInstitucion: 'https://a', latitud: 0 },
    { telefono: '6015550131', fotoInstitucion: 'https://a', latitud: 0 },
  ],
  [
    'only another branch',
    [branch('https://a', '4.6', { codSucursalPrestador: 7 })],
    { telefono: '6015550131', fotoInstitucion: undefined, latitud: 0 },
    { telefono: '6015550131', fotoInstitucion: undefined, latitud: 0 },
  ],
])('adds details from the directory: %s', async (_case, providers, forAffiliation, forMember) => {
  // In the first case the branch with code 7 is dropped. Of the other two, a member gets the photo
  // of the first, an affiliation that of the one with a position. The latitude '0.0' counts as
  // unknown, because its number is 0.
  answers(providers);
  expect((await centresOfAffiliation([mixed], plan)).medico).toMatchObject(forAffiliation);
  expect((await centresOfMember([mixed], plan)).odontologico).toMatchObject(forMember);
});

test('the phone number from the contract is kept if the directory fails or has none', async () => {
  answers(undefined, true);
  expect((await centresOfMember([medical], plan)).medico).toMatchObject({ telefono: '6015550131', latitud: 0 });
  for (const telefono of ['SIN TELEFONO', '0', 'Tel1: Ext 12']) {
    answers([branch('https://a', '4.6', { telefono })]);
    expect((await centresOfMember([medical], plan)).medico).toMatchObject({ telefono: '6015550131', latitud: '4.6' });
  }
});
