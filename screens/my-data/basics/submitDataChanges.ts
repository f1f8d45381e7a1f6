import type { PickedFile } from '@/app/files';
import { dataOrThrow } from '@/services/answer';
import { crearNovedad, subirArchivo } from '@/services/basicDataChanges';
import type { Persona } from '@/services/types';

/** The codes of requests whose papers have not arrived yet, each by what it asks for. */
export type OpenRequests = Map<string, string>;

const endingOf = (fileName: string) =>
  fileName
    .split('.')
    .at(-1)!
    .replace(/[^a-z\d]/gi, '');

/**
 * Asks the insurer for the changes, and hands over the papers that prove them. Where only these have failed, a second
 * try with the same ones belongs to the same request.
 */
export async function submitDataChanges(
  { datosBasicosGenericos, personaNatural }: Persona,
  listaCambios: string,
  files: readonly PickedFile[],
  openRequests: OpenRequests,
): Promise<void> {
  const listaArchivos = files.map(({ fileName }) => fileName.replace(/[@|]/g, '_')).join('@');
  const lists = { listaCambios, listaArchivos };
  const topic = [listaCambios, ...files.map(({ fileCopyUri }) => fileCopyUri)].join('|');

  if (!openRequests.has(topic)) {
    const { codigoNovedad } = await dataOrThrow((callback) =>
      crearNovedad(datosBasicosGenericos, personaNatural?.datosBasicos ?? {}, lists, callback),
    );
    if (!codigoNovedad) throw new Error('The request has no code.');
    openRequests.set(topic, codigoNovedad);
  }
  const code = openRequests.get(topic);
  await subirArchivo(
    files.map(({ fileName, fileCopyUri, type, size }, index) => ({
      content: { uri: fileCopyUri, type, size },
      name: `${code}_${index}.${endingOf(fileName)}`,
    })),
  );
}
