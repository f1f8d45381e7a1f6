/*
 * Searches the directory for the signed-in member. The choices and the typed name become one
 * query, whose answer is checked, logged if it holds providers, and sorted. A search without
 * results resolves with an empty list, while an unknown code rejects.
 */
import { FirebaseEventLogger } from '@/core/analytics';
import { dataOrThrow } from '@/services/answer';
import { consultarDirectorioPersonalizado, type ProviderRecord } from '@/services/directory';
import { signedInMember } from '@/services/signedInMember';

import { ordenarPrestadores } from './order';
import { removerAcentos } from './removerAcentos';
import { type Choice, queryOf } from './useDirectoryLists';

/** `name` can be a part of the provider's name. */
export async function findProviders(choice: Choice, name: string): Promise<ProviderRecord[]> {
  const { documentType, documentNumber } = await signedInMember();
  // " Gómez " is sent as "Gomez". A name made only of spaces becomes undefined instead of an empty
  // string.
  const nombrePrestador = removerAcentos(name.trim()) || undefined;
  const query = { ...queryOf(choice), tipoId: documentType, numeroId: documentNumber, nombrePrestador };
  const answer = await dataOrThrow((callback) => consultarDirectorioPersonalizado(query, callback));
  const code = String(answer.codigoRespuesta);
  if (code !== '0' && code !== '1') throw new Error('The answer has an unknown code.');

  // Code 1 gives an empty list even if the answer carries providers, and so does code 0 without a
  // list.
  const providers: ProviderRecord[] = (code === '0' && answer.prestadores) || [];
  if (providers.length > 0) {
    void FirebaseEventLogger.reportarEventoConsultaAdirectorioMedico({
      descripcion: 'El usuario consultó el directorio médico',
      usuario: `${documentType}${documentNumber}`,
      codCiudad: query.codCiudad ?? '',
      codServicio: query.codServicio ?? '',
      nombrePrestador: nombrePrestador ?? '',
      codEspecialidad: query.codEspecialidad ?? '',
    });
  }
  return ordenarPrestadores(providers);
}
