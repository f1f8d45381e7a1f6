import { callService, desencriptarBase64 } from '@/core/requests';

import { getDynamicListData, getDynamicListDataNEW } from './dynamicLists';

jest.mock('@/core/requests', () => ({
  ...jest.requireActual('@/core/requests'),
  callService: jest.fn(),
  desencriptarBase64: jest.fn(),
}));

const rows = [{ name: 'LAST_DAYS', value: '7' }];
const unreadable = new Error('error en desencriptarBase64');

test.each([
  [{ status: 200, dataBody: { data: [{ dataEncrypted: 'good' }] } }, { ParametrosEpsAPP: rows }, false],
  [{ status: 200, dataBody: { data: [{ dataEncrypted: 'bad' }] } }, unreadable, true],
  [{ status: 200, dataBody: {} }, expect.any(TypeError), true],
  [{ status: 200, dataBody: { Error: 'x', data: [] } }, 'x', true],
  [{ status: 401, dataBody: {} }, null, true],
])('returns the parameter list or an error after the response %j', async (result, data, isError) => {
  jest.mocked(callService).mockResolvedValue(result);
  jest.mocked(desencriptarBase64).mockImplementation((text) => {
    if (text === 'bad') throw unreadable;
    return rows;
  });
  const callback = jest.fn();
  await getDynamicListDataNEW(callback);
  expect(callback.mock.calls).toEqual([[data, isError]]);
});

test('the parameter list is decrypted again only if it has changed', async () => {
  jest.mocked(desencriptarBase64).mockReset().mockImplementation((text) => [text]);
  const callback = jest.fn();
  for (const dataEncrypted of ['old', 'old', 'new']) {
    jest.mocked(callService).mockResolvedValue({ status: 200, dataBody: { data: [{ dataEncrypted }] } });
    await getDynamicListDataNEW(callback);
  }
  expect(callback.mock.calls.map(([{ ParametrosEpsAPP }]) => ParametrosEpsAPP)).toEqual([['old'], ['old'], ['new']]);
  expect(desencriptarBase64).toHaveBeenCalledTimes(2);
});

test('the app tries only once to decrypt an invalid parameter list', async () => {
  jest.mocked(desencriptarBase64).mockReset().mockImplementation(() => {
    throw unreadable;
  });
  jest.mocked(callService).mockResolvedValue({ status: 200, dataBody: { data: [{ dataEncrypted: 'broken' }] } });
  const callback = jest.fn();
  for (let load = 1; load <= 2; load++) await getDynamicListDataNEW(callback);
  expect(callback.mock.calls).toEqual([[unreadable, true], [expect.any(Error), true]]);
  expect(desencriptarBase64).toHaveBeenCalledTimes(1);
});

test('other lists are returned whole, and a refused request is repeated with the public token', async () => {
  const dataBody = { TiposDocumento: [{ Code: 'CC' }] };
  jest.mocked(callService).mockResolvedValue({ status: 200, dataBody });
  const callback = jest.fn();
  await getDynamicListData('TiposDocumento', callback);
  await getDynamicListData('TiposDocumento', callback, 1, true);
  expect(callback).toHaveBeenCalledWith(dataBody, false);
  const url = expect.stringMatching(/\/dynamicddl-rest\/getDdl\/listName\/TiposDocumento$/);
  expect(callService).toHaveBeenCalledWith(expect.objectContaining({ token: 'general', repeatToken: 'public', url }));
  expect(callService).toHaveBeenLastCalledWith(expect.objectContaining({ token: 'public' }));
});
