/*
 * Runs `loadParameters` against a mocked parameter list and a mocked file, and checks three
 * places: the returned value, the saved text and the values in memory. `answer` sets what the next
 * load receives. The cases share the store and `file`, so each starts from what the earlier ones
 * left.
 */
import { getStringConstants, GlobalData, parameter } from '@/core/store';
import { files } from '@/platform/files';

import * as dynamicLists from './dynamicLists';
import { loadParameters } from './parameters';

const answer = (data: unknown, isError = false) =>
  jest.spyOn(dynamicLists, 'getDynamicListDataNEW').mockImplementation(async (callback) => callback(data, isError));

/**
 * Holds the last text written, whatever the file name. `beforeEach` renews the mocks but does not
 * reset this.
 */
let file = '{}';
beforeEach(() => {
  jest.spyOn(files, 'write').mockImplementation(async (_name, text) => void (file = text));
  jest.spyOn(files, 'read').mockImplementation(async () => file);
});

test('parameters apply immediately, and are saved trimmed and without secrets', async () => {
  answer({
    ParametrosEpsAPP: [
      { name: ' LAST_DAYS', value: 'x' },
      { name: 'LAST_DAYS', value: '9 ' },
      { name: 'BTN_LABEL_LOGIN', value: ' ' },
      { name: 'HEADER_MTF_PASSWORD_PAYLOAD_ID', value: 'secret' },
      { value: 'nameless' },
      { name: 7, value: 'numbered' },
      { name: 'NUM_LOCAL', value: null },
    ],
  });
  // Both spellings of LAST_DAYS trim to one name and the later entry wins, so "9 " gives "9". The
  // blank label is kept as a single space.
  expect(await loadParameters()).toEqual({ parameters: { LAST_DAYS: '9', BTN_LABEL_LOGIN: ' ' }, isSaved: true });
  expect(await getStringConstants()).toEqual({ LAST_DAYS: '9', BTN_LABEL_LOGIN: ' ' });
  expect([parameter('LAST_DAYS'), parameter('HEADER_MTF_PASSWORD_PAYLOAD_ID')]).toEqual(['9', 'secret']);

  // BTN_LABEL_LOGIN is missing from this second list, so its built-in text must replace the blank
  // one loaded before.
  answer({ ParametrosEpsAPP: [{ name: 'LAST_DAYS', value: '9' }] });
  await loadParameters();
  expect(parameter('BTN_LABEL_LOGIN')).toBe('INICIAR SESIÓN');
});

test.each([
  ['a failed request', null, true],
  ['a response without a list', { ParametrosEpsAPP: 'none' }, false],
])('%s changes nothing', async (_case, data, isError) => {
  answer(data, isError);
  const before = [GlobalData.StringConstants, file];
  expect(await loadParameters()).toBeUndefined();
  expect([GlobalData.StringConstants, file]).toEqual(before);
});
