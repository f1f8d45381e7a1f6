import type { PickedFile } from '@/app/files';
import type { RequestChoices } from '@/app/routes';
import { NoResponseError, undefinedToNull } from '@/core/requests';
import { ServiceFailure, toPromise } from '@/services/answer';
import { type AuthorizationFilingRequest, radicarSolicitud } from '@/services/authorizations';
import { datosFecha } from '@/services/labels';
import type { Persona } from '@/services/types';

import type { Contact } from './contact';
import { filingContract } from './filingContract';

/** What the form holds when it is sent. */
export interface AuthorizationForm extends Pick<RequestChoices, 'userSel' | 'datosTipoSolicitud'> {
  tipoAutorizacion: 'P' | 'M';
  /** Who asks, which need not be the person for whom it is. */
  persona: Persona;
  contact: Contact;
  files: readonly PickedFile[];
}

const attachment = ({ fileName, image }: PickedFile) => ({
  extension: fileName.split('.').at(-1)!,
  nombre: fileName,
  contenido: image,
  ruta: '' as const,
});

async function filingRequest(
  { userSel, datosTipoSolicitud: { ciudad, direccion }, tipoAutorizacion, persona, contact, files }: AuthorizationForm,
  found: ReturnType<typeof filingContract>,
): Promise<AuthorizationFilingRequest> {
  const { contract, isPremium } = await found;
  const { tipoIdentificacion, numIdentificacion } = persona.datosBasicosGenericos;
  return {
    numeroFijoAfiliado: contact.telefonoFijo,
    adjunto: files.map(attachment),
    tipoAutorizacion,
    prestadorRemite: '',
    emailAfiliado: contact.correoElectronico,
    numeroCelularAfiliado: contact.celular,
    rol: 'Usuario',
    login: `${tipoIdentificacion} ${numIdentificacion}`,
    estadoRadicacion: '3',
    persona: undefinedToNull({
      nombre: userSel.nombre,
      genero: userSel.sexo,
      numeroUsuario: contract.numUsuario,
      plan: { Codigo: contract.codigoPlan },
      edad: userSel.edad,
      familia: contract.numeroFamilia,
      producto: { Codigo: contract.producto },
      tidentificacion: { tipoIdentificacion: Number(userSel.tipDoc), numIdentificacion: userSel.numDoc },
      contrato: contract.numContrato,
    }),
    origen: 'Movil',
    // A "%" in the address would pass for the mark between the parts.
    prestadorPractica: [ciudad, direccion.replaceAll('%', ' '), isPremium && 'Premium'].filter(Boolean).join('%'),
  };
}

/**
 * Files the request under the contract that was found for the person. Answers its number, with the day and the time;
 * throws a `NoResponseError` when it may have been filed or not, and anything else when it was not.
 */
export async function submitAuthorizationRequest(
  form: AuthorizationForm,
  found = filingContract(form.userSel),
): Promise<[number: string, day: string, time: string]> {
  const request = await filingRequest(form, found);
  const [answer, isError] = await toPromise((callback) => radicarSolicitud(request, callback));
  if (isError) throw answer ?? new ServiceFailure(answer);
  const { radicacion } = answer;
  if (!radicacion?.numeroRadicacion) throw new NoResponseError();
  return [String(radicacion.numeroRadicacion), ...datosFecha(String(radicacion.fechaRadicacion ?? ''))];
}
