import { act, renderHook } from '@testing-library/react-native';

import type { PickedFile } from '@/app/files';
import { NoResponseError } from '@/core/requests';
import { getObjectFromAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';
import * as portraits from '@/services/portraits';

import { usePhotoChange } from './usePhotoChange';

const send = jest.spyOn(portraits, 'cambiarFoto');
const answer = (...answered: [unknown, boolean]) => send.mockImplementation(async (_body, callback) => callback(...answered));
const kept = [{ data: [{ urlImg: 'bmV3' }] }, false] as [unknown, boolean];

const showMessage = jest.fn();
const requireNetwork = jest.fn();

async function open(screen: Parameters<typeof usePhotoChange>[0]) {
  const hook = renderHook(() => usePhotoChange(screen, { showMessage, requireNetwork }));
  await act(async () => {});
  return hook;
}

const photo = (changes: Partial<PickedFile> = {}) =>
  ({ image: 'cGhvdG8=', fileName: 'FOTO.JPG', size: 4_000_000, ...changes }) as PickedFile;

beforeEach(async () => {
  jest.clearAllMocks();
  requireNetwork.mockResolvedValue(true);
  await setMultiValuesFromAsyncStorage({ user_id: '123', foto_user: null });
});

test('a photo of the maximum size is sent, and the screen shows the version that the insurer has stored', async () => {
  answer(...kept);
  const { result } = await open('MisDatos');
  expect(result.current.photo).toMatch(/^data:/);
  await act(async () => result.current.picker.getData(photo()));
  expect(send.mock.calls[0]![0]).toEqual({ portrait: 'cGhvdG8=', userId: 123 });
  expect(showMessage).toHaveBeenCalledWith('cambio_exitoso_foto');
  expect([result.current.photo, await getObjectFromAsyncStorage('foto_user')]).toEqual(Array(2).fill('data:image/jpg;base64,bmV3'));
});

const longName = `${'a'.repeat(254)}.jpg`;

test.each([
  ['MisDatos', { fileName: longName }, 'nombre_muy_largo'],
  ['EditarPassword', { fileName: longName }, 'cambio_exitoso_foto'],
  ['MisDatos', { fileName: `${longName}.exe` }, 'formato_no_permitido'],
  ['EditarBasicos', { size: 4_000_001 }, 'achivo_muy_grande'],
] as const)('on "%s", the photo %j leads to the "%s" message', async (screen, changes, code) => {
  answer(...kept);
  const { result } = await open(screen);
  await act(async () => result.current.picker.getData(photo(changes)));
  expect(showMessage.mock.calls).toEqual([[code]]);
});

test.each([
  ['an error response', () => answer(null, true), 'envio_incidencia'],
  ['no response', () => answer(new NoResponseError(), true), 'cambio_sin_respuesta'],
  ['a response without a picture', () => answer({ data: [{}] }, false), 'envio_incidencia'],
  ['no stored user ID', () => setMultiValuesFromAsyncStorage({ user_id: '' }), 'envio_incidencia'],
])('%s leaves the photo unchanged', async (_case, cause, code) => {
  answer(...kept);
  await cause();
  const { result } = await open('EditarBasicos');
  await act(async () => result.current.picker.deleteImage!());
  expect(showMessage.mock.calls).toEqual([[code]]);
  expect(await getObjectFromAsyncStorage('foto_user')).toBeNull();
});

test('a photo is not stored if the response arrives after the screen was left', async () => {
  let respond!: () => void;
  send.mockImplementation((_body, callback) => new Promise((resolve) => {
    respond = () => resolve(callback(...kept));
  }));
  const { result, unmount } = await open('MisDatos');
  await act(async () => void result.current.picker.getData(photo()));
  unmount();
  await act(async () => respond());
  expect(await getObjectFromAsyncStorage('foto_user')).toBeNull();
});
