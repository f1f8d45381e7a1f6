/*
 * Files a request for the changed data, then uploads its documents under names built from the
 * request's code. The caller owns the map of codes and has to pass the same one on a retry.
 */
import type { PickedFile } from '@/app/files';
import { dataOrThrow } from '@/services/answer';
import { crearNovedad, subirArchivo } from '@/services/basicDataChanges';
import type { Persona } from '@/services/types';

/** Request codes by content. If only the upload has failed, a retry with the same content reuses the code. */
export type OpenRequests = Map<string, string>;

/**
 * Keeps only the letters and digits after the last dot, so "a@b|c.p-d f" gives "pdf". A name
 * without a dot is used whole.
 */
const extensionOf = (fileName: string) =>
  fileName
    .split('.')
    .at(-1)!
    .replace(/[^a-z\d]/gi, '');

export async function submitDataChanges(
  { datosBasicosGenericos, personaNatural }: Persona,
  listaCambios: string,
  files: readonly PickedFile[],
  openRequests: OpenRequests,
): Promise<void> {
  const listaArchivos = files.map(({ fileName }) => fileName.replace(/[@|]/g, '_')).join('@');
  const lists = { listaCambios, listaArchivos };
  // Built from the copies' URIs rather than the file names, so a different copy makes a new
  // request even if its name is the same.
  const contentKey = [listaCambios, ...files.map(({ fileCopyUri }) => fileCopyUri)].join('|');

  if (!openRequests.has(contentKey)) {
    const { codigoNovedad } = await dataOrThrow((callback) =>
      crearNovedad(datosBasicosGenericos, personaNatural?.datosBasicos ?? {}, lists, callback),
    );
    if (!codigoNovedad) throw new Error('The request has no code.');
    // Stored before the upload starts, so the code is still there if subirArchivo throws.
    openRequests.set(contentKey, codigoNovedad);
  }
  const code = openRequests.get(contentKey);
  await subirArchivo(
    files.map(({ fileName, fileCopyUri, type, size }, index) => ({
      content: { uri: fileCopyUri, type, size },
      name: `${code}_${index}.${extensionOf(fileName)}`,
    })),
  );
}
