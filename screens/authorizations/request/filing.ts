import type { PickedFile } from '@/app/files';
import type { RequestChoices } from '@/app/routes';
import { NoResponseError, undefinedToNull } from '@/core/requests';
import { ServiceFailure, toPromise } from '@/services/answer';
import { type AuthorizationFilingRequest, radicarSolicitud } from '@/services/authorizations';
import { datosFecha } from '@/services/labels';
import type { Persona } from '@/services/types';

import type { Contact } from './contact';
import { filingContract } from './filingContract';

export interface AuthorizationForm extends Pick<RequestChoices, 'userSel' | 'datosTipoSolicitud'> {
  tipoAutorizacion: 'P' | 'M';
  /** The signed-in member, who may file the request for somebody else. */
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
  contractSearch: ReturnType<typeof filingContract>,
): Promise<AuthorizationFilingRequest> {
  const { contract, isPremium } = await contractSearch;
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
    // The insurer splits this value at each "%", so the address must not contain one.
    prestadorPractica: [ciudad, direccion.replaceAll('%', ' '), isPremium && 'Premium'].filter(Boolean).join('%'),
  };
}

/** Throws a `NoResponseError` if the request may have been filed anyway, and any other error if it was not. */
export async function submitAuthorizationRequest(
  form: AuthorizationForm,
  contractSearch = filingContract(form.userSel),
): Promise<[number: string, day: string, time: string]> {
  const request = await filingRequest(form, contractSearch);
  const [answer, isError] = await toPromise((callback) => radicarSolicitud(request, callback));
  if (isError) throw answer ?? new ServiceFailure(answer);
  const { radicacion } = answer;
  if (!radicacion?.numeroRadicacion) throw new NoResponseError();
  return [String(radicacion.numeroRadicacion), ...datosFecha(String(radicacion.fechaRadicacion ?? ''))];
}
