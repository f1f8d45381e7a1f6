/*
 * Tests attaching files through a rendered form, with the pickers and the deletion of copies
 * mocked. `Form` connects the hook, the list, the picker and the message like a screen, and puts
 * the hook's latest result in `current` for the tests to read and call. `attach` prepares the
 * mocks for one document and then presses the buttons. A test then compares `attached`, the files
 * in the list, with `removed`, the copies deleted so far. The tests of the profile photo render
 * `CargarArchivo` alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';

import { GlobalData } from '@/core/store';
import * as documents from '@/platform/documentPicker';
import { removeCopy } from '@/platform/localFileCopy';
import * as photos from '@/platform/photoPicker';

import { ModalGeneral } from '../message';
import { useMessage } from '../screen';
import { press } from '../screen/renderScreen';
import { AttachedFiles, CargarArchivo, type PickedFile, useAttachments } from '.';

jest.mock('@/platform/documentPicker');
jest.mock('@/platform/photoPicker');
jest.mock('@/platform/localFileCopy');
// The form is rendered outside a navigator, where the real `useIsFocused` would throw.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

let current: ReturnType<typeof useAttachments>;

function Form() {
  const { message, showMessage } = useMessage();
  const attachments = useAttachments(showMessage);
  // Without a dependency list, the effect runs after each render, so `current` follows the latest
  // one.
  useEffect(() => {
    current = attachments;
  });
  return (
    <>
      <AttachedFiles attachments={attachments} hint="" />
      <CargarArchivo {...attachments.picker} />
      <ModalGeneral {...message} />
    </>
  );
}

/**
 * The name doubles as the URI of the copy, so `removed` can be compared with file names. The
 * content is empty for an empty file and for one above 4,000,000 bytes.
 */
const copyOf = (name: string, size: number) => ({ uri: name, size, base64: size > 0 && size <= 4_000_000 ? 'AAAA' : '' });

async function attach(name: string, size = 1000, mimeType: string | null = 'application/pdf') {
  jest.mocked(documents.openDocuments).mockResolvedValue({ uri: '', name, mimeType });
  jest.mocked(documents.readDocument).mockResolvedValue(copyOf(name, size));
  await press('Adjuntar archivo', 'Importar desde mis documentos');
}

const attached = () => current.files.map(({ fileName }) => fileName);
const removed = () => jest.mocked(removeCopy).mock.calls.map(([uri]) => uri);

// Clears the recorded calls, which `removed` reads, but not the answers that the mocks were given.
beforeEach(() => jest.clearAllMocks());

// The last column is the expected message, empty for success. A file of exactly 4,000,000 bytes is
// accepted. Two files of 2,500,000 each fit alone, but their sum of 5,000,000 is too large.
test.each([
  ['a document of the maximum size', [['ORDEN.PDF', 4_000_000]], ''],
  ['a file of another type', [['carta.docx', 1000]], 'El formato del archivo no coincide con los permitidos.'],
  ['a file that is too large', [['a.pdf', 4_000_001]], /^El tamaño del archivo no puede superar/],
  ['a fourth file', [['a.pdf', 1], ['b.pdf', 1], ['c.pdf', 1], ['d.pdf', 1]], 'Solo se pueden adjuntar hasta 3 archivos.'],
  ['files that are too large together', [['a.pdf', 2_500_000], ['b.pdf', 2_500_000]], /^El tamaño del archivo no puede superar/],
  ['an empty file', [['a.pdf', 0]], 'Error al cargar archivo. Intente nuevamente.'],
] as const)('attaching %s succeeds or shows the reason for the failure', async (_case, files, problem) => {
  render(<Form />);
  for (const [name, size] of files) await attach(name, size);
  const names = files.map(([name]) => name);
  // Only the last file of a failing case is refused. With four files, the first three stay
  // attached and the copy of d.pdf is deleted.
  expect(attached()).toEqual(problem ? names.slice(0, -1) : names);
  expect(removed()).toEqual(problem ? names.slice(-1) : []);
  if (problem) screen.getByText(problem);
});

// ".2027" doesn't count as a file extension, so ".tif" is added to it. ".JPEG" does, and is kept
// although the type says PNG. Without a type, the name stays as it is.
test.each([
  ['Orden Dr. Gómez', 'application/pdf', 'Orden Dr. Gómez.pdf'],
  ['orden.2027', 'image/tiff', 'orden.2027.tif'],
  ['orden.JPEG', 'image/png', 'orden.JPEG'],
  ['orden.pdf', null, 'orden.pdf'],
])('a document named "%s" of the type %s is attached as "%s"', async (name, type, fileName) => {
  render(<Form />);
  await attach(name, 1000, type);
  expect(attached()).toEqual([fileName]);
});

test('copies are deleted when their file is removed or sent, or the screen closes', async () => {
  render(<Form />);
  for (const name of ['a.pdf', 'b.pdf', 'c.pdf']) await attach(name);
  await press('Eliminar b.pdf');
  expect([attached(), removed()]).toEqual([['a.pdf', 'c.pdf'], ['b.pdf']]);
  act(() => current.clearFiles());
  // The copy of b.pdf was deleted before, and must not be deleted a second time.
  expect([attached(), removed()]).toEqual([[], ['b.pdf', 'a.pdf', 'c.pdf']]);

  await attach('d.pdf');
  let answer: (copy: ReturnType<typeof copyOf>) => void;
  // The read stays pending until `answer` is called, so the screen can close first.
  // `openDocuments` still gives the answer set by `attach`.
  jest.mocked(documents.readDocument).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await press('Adjuntar archivo', 'Importar desde mis documentos');
  screen.unmount();
  await act(async () => answer(copyOf('late.pdf', 1)));
  // Skips the three deletions from above. The copy of d.pdf goes when the screen closes, and
  // late.pdf follows once it has been read.
  expect(removed().slice(3)).toEqual(['d.pdf', 'late.pdf']);
});

test('several files can be removed in quick succession', async () => {
  const names = ['a.pdf', 'b.pdf'];
  render(<Form />);
  for (const name of names) await attach(name);
  // Both presses share one `act`, so the form doesn't render in between. The second removal must
  // not bring back the file that the first one took out.
  act(() => names.forEach((name) => fireEvent.press(screen.getByLabelText(`Eliminar ${name}`))));
  expect(attached()).toEqual([]);
});

test('a file that was removed while another was being chosen does not come back', async () => {
  render(<Form />);
  await attach('a.pdf');
  jest.mocked(documents.readDocument).mockResolvedValue(copyOf('b.pdf', 1));
  let choose: (document: { uri: string; name: string }) => void;
  // The picker stays open while a.pdf is removed. The new file must be added to the list as it is
  // on arrival, not as it was when the picker opened.
  jest.mocked(documents.openDocuments).mockReturnValue(new Promise((resolve) => (choose = resolve)));
  await press('Adjuntar archivo', 'Importar desde mis documentos');
  await press('Eliminar a.pdf');
  await act(async () => choose({ uri: '', name: 'b.pdf' }));
  expect(attached()).toEqual(['b.pdf']);
});

/**
 * Starts a choice from the gallery and returns a function that delivers the photo, so that a test
 * can do something else in between. The picker's entries must already be visible.
 */
async function pickLatePhoto() {
  let deliver!: (photo: { uri: string; fileName: string }) => void;
  jest.mocked(photos.openGallery).mockReturnValue(new Promise((resolve) => (deliver = resolve)));
  jest.mocked(photos.readPhoto).mockResolvedValue({ ...copyOf('late.jpg', 1), width: 1, height: 1 });
  await press('Importar desde mi galería');
  return () => act(async () => deliver({ uri: '', fileName: 'late.jpg' }));
}

test('a late photo is checked against files attached in the meantime', async () => {
  render(<Form />);
  await press('Adjuntar archivo');
  const deliver = await pickLatePhoto();
  // These files take all three places before the photo arrives, so it is refused and its copy
  // deleted.
  for (const name of ['a.pdf', 'b.pdf', 'c.pdf']) await attach(name);
  await deliver();
  screen.getByText('Solo se pueden adjuntar hasta 3 archivos.');
  expect([attached(), removed()]).toEqual([['a.pdf', 'b.pdf', 'c.pdf'], ['late.jpg']]);
});

test('a late profile photo does not undo its removal', async () => {
  const getData = jest.fn();
  render(<CargarArchivo visibleCargarArchivo getError={jest.fn()} dismiss={jest.fn()} deleteImage={jest.fn()} {...{ getData }} />);
  const deliver = await pickLatePhoto();
  // The removal is the newer choice, so the photo chosen before it is no longer wanted.
  await press('Eliminar foto de perfil');
  await deliver();
  expect([getData.mock.calls, removed()]).toEqual([[], ['late.jpg']]);
});

test("a document is only read up to the insurer's size limit", async () => {
  GlobalData.addStringConstants({ MAX_SIZE_FILE: '5000000' });
  render(<Form />);
  await attach('a.pdf');
  // The constant is set as a string, but the reader has to get a number.
  expect(documents.readDocument).toHaveBeenCalledWith(expect.anything(), 5_000_000);
});

test('validarFiles returns false and shows an error if no file is attached', async () => {
  // `act` returns the result of the validation after the form has rendered the error.
  const validate = () => act(async () => current.validarFiles());
  render(<Form />);
  expect(await validate()).toBe(false);
  screen.getByText('Campo requerido.');
  await attach('a.pdf');
  expect(screen.queryByText('Campo requerido.')).toBeNull();
  expect(await validate()).toBe(true);
});

// `undefined` means that no message may appear: it is the case where opening the document picker
// itself fails. A document that can't be read has its own message about the file name.
test.each([
  ['documentos', documents.readDocument, /^El nombre del archivo es muy largo/],
  ['documentos', documents.openDocuments, undefined],
  ['galería', photos.openGallery, 'Error al cargar archivo. Intente nuevamente.'],
] as const)('an error in "%s" shows a message, unless the phone has no picker (%#)', async (name, fails, text) => {
  jest.mocked(documents.openDocuments).mockResolvedValue({ uri: '', name: 'a.pdf' });
  // Must come after the line above, because `fails` can be `openDocuments` itself, and the last
  // answer set is the one that counts.
  jest.mocked(fails).mockRejectedValue(new Error());
  render(<Form />);
  await press('Adjuntar archivo', new RegExp(name));
  if (text) screen.getByText(text);
  else expect(screen.queryByRole('button', { name: 'CERRAR' })).toBeNull();
});

test('the profile photo is delivered as JPEG, or removed', async () => {
  const picked: PickedFile[] = [];
  const deleteImage = jest.fn();
  jest.mocked(photos.openGallery).mockResolvedValue({ uri: '', fileName: 'IMG.1.HEIC' });
  jest.mocked(photos.openCamera).mockResolvedValue(undefined);
  // 1,572,864 bytes are 1.5 × 1024 × 1024, hence "1.5 MB" below.
  jest.mocked(photos.readPhoto).mockResolvedValue({ ...copyOf('copy', 1_572_864), width: 2000, height: 1500 });
  render(
    <CargarArchivo
      visibleCargarArchivo
      getData={(file) => picked.push(file)}
      getError={jest.fn()}
      dismiss={jest.fn()}
      deleteImage={deleteImage}
    />,
  );
  expect(screen.queryByText('Importar desde mis documentos')).toBeNull();
  // `dismiss` is a mock, so the dialog stays open and its entries can be pressed one after
  // another. The camera gives no photo, as when the member cancels, so only the one from the
  // gallery is delivered.
  await press('Tomar Foto', 'Importar desde mi galería', 'Eliminar foto de perfil');
  // Only the last extension is replaced: "IMG.1.HEIC" becomes "IMG.1.jpg".
  expect(picked).toEqual([
    {
      image: 'AAAA',
      fileCopyUri: 'copy',
      fileName: 'IMG.1.jpg',
      size: 1_572_864,
      fileSizeFormat: '1.5 MB',
      type: 'image/jpeg',
      width: 2000,
      height: 1500,
    },
  ]);
  // This copy is deleted even though the photo was delivered, while the copy of an attached
  // document is kept until the file is removed or sent, or the screen closes.
  expect(removed()).toEqual(['copy']);
  expect(deleteImage).toHaveBeenCalledTimes(1);
});
