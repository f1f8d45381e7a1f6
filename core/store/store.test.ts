/*
 * Checks the store's exported functions by what callers read back and by what is really stored.
 * The `keyValueStore` imported here is the platform's, not the one in this folder. Spying on it
 * therefore makes the layer below the pending changes fail, and its `keys` lists stored rows
 * without them. The modules are loaded once, so state they hold in memory passes from one test to
 * the next.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { files } from '@/platform/files';
import { keyValueStore } from '@/platform/keyValueStore';

import { constantesAmbiente, constantesLocales } from '../constants';
import {
  clearSomeAsyncStorage,
  dateParameter,
  decode_utf8,
  deleteTokenAndExitApp,
  flushPendingWrites,
  getAllKeys,
  getMultipleValuesInAsyncStorage,
  getObjectFromAsyncStorage,
  getStringConstants,
  getStringFromAsyncStorage,
  getValueFromAsyncStorage,
  GlobalData,
  guardarVariableSesion,
  listParameter,
  numberParameter,
  obtenerVariableSesion,
  onSessionEnd,
  parameter,
  type ParameterName,
  parsedParameter,
  removeValue,
  setMultiValuesFromAsyncStorage,
  setObjectFromAsyncStorage,
  setValueFromAsyncStorage,
  transformDataParams,
  transformformatJson,
} from '.';

// Clearing AsyncStorage doesn't clear the changes that the store holds in memory, so a write that
// failed in one test is still pending in the next.
beforeEach(async () => {
  await AsyncStorage.clear();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});
// Also puts back the platform methods that a test made fail, so that later tests can store values
// again.
afterEach(() => jest.restoreAllMocks());

describe('the parameters', () => {
  test('come from the insurer\'s list, then from constantesLocales, then from constantesAmbiente', () => {
    const before = GlobalData.StringConstants;
    expect(before).toEqual({ ...constantesAmbiente, ...constantesLocales });
    const heard = jest.fn();
    GlobalData.suscribeToStringConstants(heard);

    // Of two entries with the same name, the last one wins, so LAST_DAYS becomes '7'. Names aren't
    // trimmed, so ' HEAD_METHOD' is a parameter of its own and HEAD_METHOD keeps its built-in
    // 'HEAD'.
    const remote = transformDataParams([
      { name: 'LAST_DAYS', value: '3' },
      { name: 'LAST_DAYS', value: '7' },
      { name: ' HEAD_METHOD', value: 'x' },
      { name: 'GET_METHOD', value: '' },
    ]);
    GlobalData.addStringConstants(remote);

    expect(heard).toHaveBeenCalledTimes(1);
    // A record that was read earlier is a snapshot, which later additions don't change.
    expect(before.LAST_DAYS).not.toBe('7');
    expect(GlobalData.StringConstants).toMatchObject({ LAST_DAYS: '7', HEAD_METHOD: 'HEAD', GET_METHOD: '' });
    // The empty GET_METHOD stays in StringConstants, but `parameter` passes over it and returns
    // the built-in 'GET'.
    expect([parameter('LAST_DAYS'), parameter('GET_METHOD')]).toEqual(['7', 'GET']);
    // A second argument takes the place of the global record, so `{}` gives the built-in value
    // although '7' was added.
    expect([parameter('LAST_DAYS', {}), parameter('LAST_DAYS', { LAST_DAYS: '2' })]).toEqual([before.LAST_DAYS, '2']);
  });

  test('cannot be replaced or changed in place', () => {
    jest.spyOn(console, 'error').mockImplementation();
    const before = GlobalData.StringConstants;
    expect(() => {
      GlobalData.StringConstants = {};
    }).toThrow('Las StringConstants no se pueden modificar de esta manera. revisar docs');
    expect(GlobalData.StringConstants).toBe(before);
    expect(Object.isFrozen(before)).toBe(true);
  });

  // The result for a partly usable record: the given title is kept, while the absent subtitle and
  // the empty cancel come from the built-in record.
  const prompt = { title: 'Mira: aquí', subtitle: expect.any(String), cancel: 'cancelar' };
  // A row without a fourth entry expects the built-in value, which the default of `value` reads by
  // passing `{}`. '7 días' fails because it isn't only digits, '2015-13-01' because month 13 makes
  // Date.parse return NaN, and '[null]' because null doesn't match the first entry of the built-in
  // list.
  test.each<[(name: ParameterName, given: object) => unknown, ParameterName, string, unknown?]>([
    [numberParameter, 'CANTIDAD_MESES_FILTRO', '3', 3],
    [numberParameter, 'CANTIDAD_MESES_FILTRO', '7 días'],
    [numberParameter, 'CANTIDAD_MESES_FILTRO', ' '],
    [dateParameter, 'FECHA_LIMITE_CERTIFICADOS', '2015-02-01', '2015-02-01'],
    [dateParameter, 'FECHA_LIMITE_CERTIFICADOS', '2015-13-01'],
    [listParameter, 'MSG_ARRAY_FORMAT_TYPES_FILE', 'pdf, jpg ,', ['pdf', 'jpg']],
    [listParameter, 'MSG_ARRAY_FORMAT_TYPES_FILE', ' '],
    [parsedParameter, 'MSG_FORTALEZA_CONTENT_BODY', '[]', []],
    [parsedParameter, 'MSG_FORTALEZA_CONTENT_BODY', '[null]'],
    [parsedParameter, 'MSG_TITULOS_HISTORICO_DATOS', '[{"nombreLLave":"GENERO"}]'],
    [parsedParameter, 'AUTHENTICATION_PROMPT_FACE', '{"title":"Mira: aquí","cancel":""}', prompt],
    [parsedParameter, 'AUTHENTICATION_PROMPT_FACE', 'Mira'],
  ])('%p reads %s from %j, or uses the built-in value', (read, name, text, value = read(name, {})) => {
    expect(read(name, { [name]: text })).toEqual(value);
  });

  // Truncated JSON, a file that holds `null` and a failed read all end in an empty record, so the
  // caller can use the result without a check.
  test.each([
    ['{"A":"1"}', { A: '1' }],
    ['{"A":', {}],
    ['null', {}],
    [new Error('no such file'), {}],
  ])('are read from the saved file %s as %p', async (content, parameters) => {
    jest.spyOn(files, 'read').mockImplementation(async () => {
      if (content instanceof Error) throw content;
      return content;
    });
    expect(await getStringConstants()).toEqual(parameters);
  });
});

describe('stored values', () => {
  // '030' isn't valid JSON because of its leading zero. The value getter therefore returns the
  // text itself, while the object getter logs the parse error and returns undefined. The object
  // getter also turns the falsy `false` into null.
  test.each([
    // value, stored string, read as a value, read as an object
    ['030', '030', '030', undefined],
    [30, '30', 30, 30],
    [false, 'false', false, null],
    [null, 'null', null, null],
    [{ a: [1] }, '{"a":[1]}', { a: [1] }, { a: [1] }],
  ])('%p is stored as %p', async (value, text, asValue, asRecord) => {
    expect(await setValueFromAsyncStorage('key', value)).toBe(true);
    expect(await obtenerVariableSesion('key')).toBe(text);
    expect(await getValueFromAsyncStorage('key')).toEqual(asValue);
    expect(await getObjectFromAsyncStorage('key')).toEqual(asRecord);
  });

  test('a string that is stored as an object keeps its quotes', async () => {
    await setObjectFromAsyncStorage('ticket_tgt', 'TGT-1');
    expect(await obtenerVariableSesion('ticket_tgt')).toBe('"TGT-1"');
    // Parsing takes off the quotes that JSON.stringify added, so they appear just where the raw
    // text is returned.
    expect(await getValueFromAsyncStorage('ticket_tgt')).toBe('TGT-1');
  });

  test('session secrets are encrypted, and unencrypted ones from earlier versions can still be read', async () => {
    const tickets = { ticket_tgt: 'TGT-1', cas_ticket: 'TGT-1', ticket_st: 'ST-1', access_token: 'Bearer ñ' };
    // Written directly to AsyncStorage to get plain-text rows, because the store would encrypt
    // these four keys.
    for (const key of Object.keys(tickets)) await AsyncStorage.setItem(key, 'old');
    const former = await getMultipleValuesInAsyncStorage(Object.keys(tickets));
    expect(new Set(Object.values(former))).toEqual(new Set(['old']));

    await setMultiValuesFromAsyncStorage(tickets);
    expect(await getMultipleValuesInAsyncStorage(Object.keys(tickets))).toEqual(tickets);
    // Read directly from AsyncStorage, because the store would decrypt the rows and hide whether
    // they were encrypted.
    const rows = await AsyncStorage.multiGet(Object.keys(tickets));
    expect(rows.filter(([, row]) => /ST-1|TGT-1|Bearer/.test(row!))).toEqual([]);
  });

  test('invalid keys and undefined values are rejected', async () => {
    const refused = [await setValueFromAsyncStorage('undefined', 1), await setValueFromAsyncStorage('key', undefined)];
    await setObjectFromAsyncStorage('', 1);
    expect(refused).toEqual([false, false]);
    // setObjectFromAsyncStorage returns nothing, so its refusal of the empty key can be seen only
    // from the absence of stored keys.
    expect(await keyValueStore.keys()).toEqual([]);
  });

  test('an empty string is returned by obtenerVariableSesion, but not by getStringFromAsyncStorage', async () => {
    jest.spyOn(keyValueStore, 'get').mockResolvedValue('');
    expect([await obtenerVariableSesion('key'), await getStringFromAsyncStorage('key')]).toEqual(['', null]);
  });

  test('if the store fails, setValueFromAsyncStorage rejects and the other functions do not', async () => {
    jest.spyOn(keyValueStore, 'get').mockRejectedValue(new Error());
    jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error());
    expect([await obtenerVariableSesion('key'), await getStringFromAsyncStorage('key')]).toEqual([null, undefined]);
    // The write fails, but its value stays pending under 'key' and passes to later tests, because
    // nothing here flushes it.
    await expect(setObjectFromAsyncStorage('key', 1)).resolves.toBeUndefined();
    await expect(setValueFromAsyncStorage('key', 1)).rejects.toThrow();
  });
});

test('changes that fail because the storage is full still take effect, and are stored once there is room', async () => {
  await setMultiValuesFromAsyncStorage({ photo: 'old', name: 'Ana' });
  const refusals = (['set', 'remove'] as const).map((change) =>
    jest.spyOn(keyValueStore, change).mockRejectedValue(new Error()),
  );
  // The mocks must be in place before this line and the next, so that both changes stay pending
  // while 'photo' is still stored.
  await setObjectFromAsyncStorage('access_token', 'new');
  await removeValue('photo');
  const values = () => getMultipleValuesInAsyncStorage(['photo', 'access_token', 'name']);
  expect(await values()).toEqual({ photo: null, access_token: 'new', name: 'Ana' });
  // Looks for the two changed keys only, because the lists can also contain 'name' and the 'key'
  // left pending by the previous test.
  const found = (keys: readonly string[]) => ['photo', 'access_token'].filter((key) => keys.includes(key));
  expect([found(await getAllKeys()), found(await AsyncStorage.getAllKeys())]).toEqual([['access_token'], ['photo']]);

  // A flush tries each pending change again. A change leaves the pending map only after it was
  // stored, so this failed attempt loses nothing and the next one can succeed.
  expect(await flushPendingWrites()).toBe(false);
  refusals.forEach((refusal) => refusal.mockRestore());
  expect(await flushPendingWrites()).toBe(true);
  expect(found(await AsyncStorage.getAllKeys())).toEqual(['access_token']);
  await removeValue('access_token');
  expect(await values()).toEqual({ photo: null, access_token: null, name: 'Ana' });
});

test('a session variable ignores empty values and repairs wrongly decoded UTF-8', async () => {
  // None of these calls is awaited. The value becomes pending before the call returns, so the read
  // below already finds it. 'Ã±' is the bytes C3 B1 read as two characters, and decoding them
  // together gives 'ñ'.
  guardarVariableSesion('key', 'MuÃ±oz');
  guardarVariableSesion('key', '');
  guardarVariableSesion('key', undefined);
  expect(await obtenerVariableSesion('key')).toBe('Muñoz');
  // Each string stays as it is for a different reason: the lone byte F1 of 'ñ' is invalid UTF-8,
  // '€' lies above U+00FF and can't be a byte, and 'abc' has no character from U+0080 up.
  expect(['Muñoz', '€ Ã±', 'abc'].map(decode_utf8)).toEqual(['Muñoz', '€ Ã±', 'abc']);
});

test('the end of a session removes its flag and calls the registered function', async () => {
  const ended = jest.fn();
  onSessionEnd(ended);
  await keyValueStore.set('isSessionActive', 'true');
  await deleteTokenAndExitApp();
  expect(await keyValueStore.keys()).toEqual([]);
  expect(ended).toHaveBeenCalledWith(false);
});

// 'ip' outlives no start and 'access_token_public' has no entry in `lifetimes`, so both are
// removed in either case. 'contratoSeleccionado', 'lastTime' and 'user_id' remain only if a
// session is resumed.
test.each([
  [false, ['access_token', 'dontAskAgainByUser', 'persona']],
  [true, ['access_token', 'contratoSeleccionado', 'dontAskAgainByUser', 'lastTime', 'persona', 'user_id']],
])('a start of the app (resuming a session: %p) keeps %p', async (resumes, kept) => {
  const keys = ['access_token', 'access_token_public', 'contratoSeleccionado', 'dontAskAgainByUser', 'ip'];
  for (const key of [...keys, 'lastTime', 'persona', 'user_id']) await keyValueStore.set(key, '1');
  await clearSomeAsyncStorage(resumes);
  expect([...(await keyValueStore.keys())].sort()).toEqual(kept);
});

test('a loosely written object is parsed, and any other string is returned unchanged', () => {
  // The names and 'b' get double quotes and the last comma is dropped, which gives {"a": "b", "c":
  // 1} before parsing.
  expect(transformformatJson("{a: 'b', c: 1,}")).toEqual({ a: 'b', c: 1 });
  expect(transformformatJson('{a')).toBe('{a');
});
