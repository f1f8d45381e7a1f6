/*
 * Checks the basic-data form from record to request. The first cases convert a person with
 * basicDataOf, lay a few typed values over the result, and compare the errors or the change list
 * with literal Spanish texts and strings. The last case replaces both service functions with spies
 * and sends the same changes several times through one shared map.
 */
import type { PickedFile } from '@/app/files';
import * as service from '@/services/basicDataChanges';
import type { Persona } from '@/services/types';

import { type BasicData, basicDataErrors, basicDataOf, changeList } from './basicData';
import { type OpenRequests, submitDataChanges } from './submitDataChanges';

/**
 * The document type is a passport, so letters in the number are valid until a case changes TIPDOC.
 */
const person = (datosBasicos: object, numIdentificacion = '123'): Persona => ({
  datosBasicosGenericos: { codigo: '9', tipoIdentificacion: 'PA', numIdentificacion },
  personaNatural: { datosBasicos },
});
/**
 * The apostrophe in D'ANGELO would fail the letters check if typed, as O'HARA does below. The case
 * with unchanged data therefore shows that a recorded value is accepted as it is.
 */
const recorded = basicDataOf(
  person({ primerNombre: 'ANA', primerApellido: "D'ANGELO", fechaNacimiento: '1980-03-05T00:00:00Z', genero: 'F' }, 'AB12'),
);

const REQUIRED = 'Campo requerido. ';
const LETTERS = 'Ingresa solo letras. ';

// Each row gives the typed changes and the only errors expected. With the type CC, the unchanged
// number AB12 fails too, because basicDataErrors then compares it with an empty recorded number.
test.each<[string, Partial<BasicData>, Partial<BasicData>]>([
  ['unchanged data', {}, {}],
  ['a name with accents and spaces', { SEGNOMBRE: 'María José', PRIMAPELLIDO: 'Ñáñez' }, {}],
  ['other characters in a name', { PRIMNOMBRE: 'An4', PRIMAPELLIDO: "O'HARA" }, { PRIMNOMBRE: LETTERS, PRIMAPELLIDO: LETTERS }],
  ['a number with spaces around it', { NUMDOC: ' 123 ' }, {}],
  ['letters in a passport number', { NUMDOC: 'AB13' }, {}],
  ['a hyphen in a passport number', { NUMDOC: 'AB-13' }, { NUMDOC: 'Ingresa solo letras y/o números' }],
  ['letters in another document number', { TIPDOC: 'CC', NUMDOC: 'AB13' }, { NUMDOC: 'Ingresa solo números. ' }],
  ['the recorded passport number with another type', { TIPDOC: 'CC' }, { NUMDOC: 'Ingresa solo números. ' }],
  ['empty fields', { NUMDOC: ' ', PRIMNOMBRE: '  ', SEGNOMBRE: '' }, { NUMDOC: REQUIRED, PRIMNOMBRE: REQUIRED }],
])('the form validates %s', (_case, changes, expected) => {
  // The result has an entry for each field, with an empty string where the value is valid, so
  // those entries are dropped before the comparison.
  const errors = Object.entries(basicDataErrors(recorded, { ...recorded, ...changes })).filter(([, error]) => error);
  expect(Object.fromEntries(errors)).toEqual(expected);
});

// The gender is reported although both arguments are the same object. A missing surname passes,
// because firstNameError requires one only if the record has one.
test('if the record has no surname, gender or birth date, only the gender is required', () => {
  const incomplete = basicDataOf(person({ primerNombre: 'ANA' }));
  const missed = { PRIMAPELLIDO: '', GENERO: REQUIRED, FENACIMIENTO: '' };
  expect(basicDataErrors(incomplete, incomplete)).toMatchObject(missed);
});

// Spaces at the ends are no change, but a change of case is one: "ana" differs from ANA and is
// sent in capitals as ANA. The list follows the field order of basicDataOf, not the order of the
// changes.
test.each<[Partial<BasicData>, string]>([
  [{}, ''],
  [{ NUMDOC: 'AB12 ', PRIMNOMBRE: 'ANA ' }, ''],
  [{ PRIMNOMBRE: 'ana' }, 'PRIMNOMBRE@ANA@ANA'],
  [
    { GENERO: 'M', FENACIMIENTO: '06/03/1980', SEGNOMBRE: 'Inés', TIPDOC: 'CC' },
    'TIPDOC@PA@CC|SEGNOMBRE@@INÉS|FENACIMIENTO@05/03/1980@06/03/1980|GENERO@F@M',
  ],
])('the changes %j are sent as "%s"', (changes, list) => {
  expect(changeList(recorded, { ...recorded, ...changes })).toBe(list);
});

// The fake crearNovedad answers with its own call count, so the codes are 1 and 2. Three sends
// make only two requests, because the second send finds code 1 in the map after the failed upload.
test('a failed upload is repeated for the same request, and other files create a new request', async () => {
  const file = jest.spyOn(service, 'crearNovedad');
  const upload = jest.spyOn(service, 'subirArchivo');
  file.mockImplementation(async (_self, _basic, _lists, callback) => callback({ codigoNovedad: file.mock.calls.length }, false));
  upload.mockRejectedValueOnce(new Error()).mockResolvedValue();
  const papers = ['a@b|c.p-d f', 'b.JPG'].map((fileName) => ({ fileName, fileCopyUri: `copy/${fileName}`, type: 't' }) as PickedFile);
  const open: OpenRequests = new Map();
  const send = (changes: string, files = papers) => submitDataChanges(person({}), changes, files, open);

  await expect(send('x')).rejects.toThrow();
  await send('x');
  await send('x', papers.slice(1));
  expect(file.mock.calls.map(([, , lists]) => lists.listaArchivos)).toEqual(['a_b_c.p-d f@b.JPG', 'b.JPG']);
  const sent = upload.mock.calls.map(([items]) => items.map(({ name, content }) => `${name} ${content.uri}`));
  const both = ['1_0.pdf copy/a@b|c.p-d f', '1_1.JPG copy/b.JPG'];
  expect(sent).toEqual([both, both, ['2_0.JPG copy/b.JPG']]);
});
