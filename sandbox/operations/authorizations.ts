/*
 * Lists a person's authorizations, finds and renews those with a renewal state, and files new
 * requests. Each operation resolves the person from the identification in the request, within the
 * signed-in member's family, and refuses anyone else. They all work on the array that
 * `authorizationsOf` keeps per person and sandbox, so a renewal shows up in later lists.
 * `asRequest` and `asRenewable` turn the same records into two different response formats.
 */
import type { Member, Person } from '../members';
import { addAuthorization, authorizations as requestsOf, type Authorization } from '../members/authorizations';
import { badRequest, ok, standardHeaders, type Operation, type OperationAnswer } from '../operation';
import { setting } from '../settings';
import { perSandbox, type SandboxState } from '../state';

import { identifier, type Identifiers, relativeOf } from './familyGroup';

/**
 * The key is the person object itself, not the document number, so a lookup must use the same
 * object each time.
 */
const kept = perSandbox(() => new Map<Person, Authorization[]>());

/**
 * Creates the person's authorizations on first use and returns that same array from then on. It is
 * not a copy, which lets `renew` change an entry in place.
 */
function authorizationsOf(person: Person, state: SandboxState): Authorization[] {
  if (!kept(state).has(person)) kept(state).set(person, requestsOf(person));
  return kept(state).get(person)!;
}

const notInFamily = () => badRequest("the person is not in the signed-in member's family");

const { ipAddress, fechaPeticion } = standardHeaders;
const queryHeaders = {
  fechaPeticion: fechaPeticion!,
  codigoSistema: '01',
  'Content-Type': 'application/json',
  Accept: 'application/json',
};

const ordering = { name: 'PAULA ANDREA SUAREZ', address: 'CALLE 53 # 13 - 40', telephone: '6015550131' };
const performing = { name: 'CLINICA LOS CEREZOS', address: 'CARRERA 15 # 124 - 30', telephone: '6015550140' };

/**
 * One authorization becomes one entry with a detail per service; the state, dates, providers and
 * remarks repeat in each detail. Without a state, `fechaAprobacion` takes that falsy state instead
 * of a date.
 */
const asRequest = (authorization: Authorization, plan: string | undefined) => ({
  numeroAutorizacion: authorization.number,
  tipoAutorizacion: authorization.type,
  plan,
  tipoPago: 'CUOTA MODERADORA',
  valorPago: 4700,
  detalleSolicitud: authorization.services.map((descripcionServicio) => ({
    fechaAprobacion: authorization.state && authorization.filed.format('DD/MM/YYYY'),
    estado: authorization.state,
    descripcionServicio,
    fechaVigencia: authorization.validUntil.format('DD/MM/YYYY'),
    bilateralidad: '',
    prestador: {
      nombrePrestadorOrdena: ordering.name,
      direccionPrestadorOrdena: ordering.address,
      telefonoPrestadorOrdena: ordering.telephone,
      nombrePrestadorPractica: performing.name,
      direccionPrestadorPractica: performing.address,
      telefonoPrestadorPractica: performing.telephone,
    },
    observacion: { observacion: authorization.remarks },
  })),
});

const list: Operation = {
  name: 'consultarAutorizaciones',
  method: 'GET',
  path: '/gateway/vurn/api/afiliados/v1.0.0/autorizaciones/tipoId/:type/numeroId/:number',
  token: 'user',
  headers: { ...queryHeaders, ipAddress: ipAddress!, tipoUsuario: 'usuarioApp', tipoConsulta: '1' },
  empty: { autorizacion: { solicitudes: [] } },
  handle({ params, member, state }) {
    const person = relativeOf(member, params.type, params.number);
    if (!person) return notInFamily();
    // The plan of the member's first contract goes on every entry, whichever relative is asked
    // for. It is undefined if the member has no contract.
    const plan = member!.contratos[0]?.namePlan;
    const solicitudes = authorizationsOf(person, state).map((authorization) => asRequest(authorization, plan));
    return ok({ autorizacion: { solicitudes } });
  },
};

const renewalPath = '/gateway/vurn/api/insurance/operationsSupport/medicalServicesAuthorization/V1.0.0/autorizathion/';
/**
 * The IP address is expected as `IdTerminal` here, while `list` expects it as `ipAddress`. Only
 * `funcionNegocio` differs between the two renewal operations.
 */
const renewalHeaders = (funcionNegocio: string) => ({
  ...queryHeaders,
  IdTerminal: ipAddress!,
  Usuario: 'usuarioApp',
  tipoConsulta: '2',
  funcionNegocio,
  codAplicacion: setting('APPLICATION_CODE'),
  IdPeticion: setting('AUTHORIZATIONS_REQUEST_ID'),
});

/**
 * The defaults keep the destructuring from failing if the body has no patient. The field is
 * renamed because `identifier` is also the function that reads it.
 */
const patientOf = (member: Member | undefined, { identifier: identifiers }: { identifier?: Identifiers } = {}) =>
  relativeOf(member, identifier(identifiers, 'TIPO_IDENTIFICACION'), identifier(identifiers, 'NUMERO_IDENTIFICACION'));

/**
 * Each service gets a number from its position: the second service of authorization 500 is
 * "500-2". After a renewal both flags are true, as only 'too late' makes `isSuitableRenewal`
 * false.
 */
const asRenewable = (authorization: Authorization, member: Member | undefined) => ({
  identifier: [{ type: 'NUMERO_AUTORIZACION', value: authorization.number }],
  applicationDate: authorization.filed.format('YYYY-MM-DD'),
  occurrence: {
    start: authorization.filed.format('YYYY-MM-DD'),
    end: authorization.validUntil.format('YYYY-MM-DD'),
  },
  insurance: {
    coverage: {
      insurancePlan: {
        identifier: [{ value: member!.contratos[0]?.idPlan }, { value: member!.contratos[0]?.namePlan }],
      },
    },
  },
  procedure: authorization.services.map((name, index) => ({
    identifier: [{ value: `${authorization.number}-${index + 1}` }, { value: name }],
    status: { description: authorization.state },
  })),
  isSuitableRenewal: authorization.renewal !== 'too late',
  isRenewed: authorization.renewal === 'done',
  note: [{ text: authorization.remarks, printed: authorization.remarks !== '' }],
  serviceRequest: { requester: { practitioner: { name: ordering.name } } },
  performer: {
    practitioner: {
      name: performing.name,
      providerAddress: { text: performing.address },
      telecom: [performing.telephone],
    },
  },
});

const time = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/;
const nothingToRenew = { code: 'RAU02', authorization: [] };

const listRenewable: Operation = {
  name: 'consultarAutorizacionesNew',
  method: 'POST',
  path: `${renewalPath}consultAuthorization`,
  token: 'user',
  headers: renewalHeaders('ConsultarAutorizacion'),
  body: ['subject', 'validityRange', 'onlyRenewAuthorization'],
  empty: nothingToRenew,
  handle({ body, member, state }) {
    const person = patientOf(member, body.subject.patient);
    const { start, end } = body.validityRange;
    if (!person) return notInFamily();
    if (!time.test(start) || !time.test(end)) return badRequest('the range is not in the format YYYY-MM-DDTHH:mm:ss');
    // Keeps every authorization that has a `renewal` value, including 'too late' and 'done'. Both
    // limits are exclusive, so one filed exactly at `start` or `end` is left out.
    const found = authorizationsOf(person, state).filter(
      ({ renewal, filed }) => renewal && filed.isAfter(start) && filed.isBefore(end),
    );
    if (found.length === 0) return ok(nothingToRenew);
    return ok({ code: 'RAU01', authorization: found.map((authorization) => asRenewable(authorization, member)) });
  },
};

const refused = (description: string): OperationAnswer => ({ status: 409, body: { code: 'RAU03', description } });

const renew: Operation = {
  name: 'renovarAutorizacion',
  method: 'PUT',
  path: `${renewalPath}renewAuthorization`,
  token: 'user',
  headers: renewalHeaders('RenovarAutorizacion'),
  body: ['patient', 'serviceRequest'],
  handle({ body, member, state }) {
    const person = patientOf(member, body.patient);
    if (!person) return notInFamily();
    const number = identifier(body.serviceRequest.identifier, 'NUMERO_AUTORIZACION');
    const authorization = authorizationsOf(person, state).find((known) => known.number === number);
    // An unknown number gives undefined here and is refused like one that is too late or already
    // renewed.
    if (authorization?.renewal !== 'possible') return refused('La autorización no se puede renovar.');
    // From now on, a second renewal of the same authorization is refused with status 409.
    authorization.renewal = 'done';
    // Extends from the old end date, not from today: 31 January becomes 30 April. `add` returns
    // the new date, so the result has to be assigned.
    authorization.validUntil = authorization.validUntil.add(3, 'month');
    return ok({
      authorizationNumber: authorization.number,
      period: { end: authorization.validUntil.format('YYYY-MM-DD') },
      listServices: authorization.services.map((description) => ({ description })),
    });
  },
};

const file: Operation = {
  name: 'radicarSolicitud',
  method: 'POST',
  path: '/gateway/vurn/api/afiliado/smautoriza/v1.0.0/radicacion',
  token: 'user',
  headers: {
    'Content-Type': 'application/json',
    'Cache-Control': 'no-cache, no-store, must-revalidate',
    Pragma: 'no-cache',
    Expires: '0',
  },
  body: [
    'numeroFijoAfiliado',
    'adjunto',
    'tipoAutorizacion',
    'prestadorRemite',
    'emailAfiliado',
    'numeroCelularAfiliado',
    'rol',
    'login',
    'estadoRadicacion',
    'persona',
    'origen',
    'prestadorPractica',
  ],
  handle({ body, member, state }) {
    const { tipoIdentificacion, numIdentificacion } = body.persona.tidentificacion ?? {};
    const person = relativeOf(member, tipoIdentificacion, numIdentificacion);
    // The first family entry stands for the signed-in member. `login` must name them, as in "CC
    // 1234", even if the request is for a relative.
    const self = member!.family[0]!;
    if (!person) return notInFamily();
    if (body.login !== `${self.tipoIdentificacion} ${self.numIdentificacion}`) {
      return badRequest('login is not the signed-in member');
    }
    const { contrato, familia } = body.persona;
    // Number and family must match in one and the same contract, sought among those of the
    // signed-in member even for a relative.
    if (!member!.contratos.some(({ numContrato, famUsr }) => numContrato === contrato && famUsr === familia)) {
      return badRequest('the member does not have this contract and family');
    }
    const files: Record<string, string>[] = body.adjunto;
    // The name must end with the stated extension, as "orden.pdf" does with "pdf". The content
    // needs at least one Base64 character, and a data URL prefix fails because of its ":".
    const isWhole = ({ nombre, extension, contenido }: Record<string, string>) =>
      nombre?.endsWith(`.${extension}`) && /^[A-Za-z0-9+/]+=*$/.test(contenido ?? '');
    // `every` is true for an empty list, so the length needs its own check.
    if (!files.length || !files.every(isWhole)) return badRequest('an attachment is missing, empty or not Base64');

    const { number, filed } = addAuthorization(authorizationsOf(person, state), person, {
      daysAgo: 0,
      type: body.tipoAutorizacion,
      state: 'RADICADO',
      services: ['SOLICITUD EN ESTUDIO'],
    });
    return ok({ radicacion: { numeroRadicacion: number, fechaRadicacion: filed.format('YYYY-MM-DDTHH:mm:ss') } });
  },
};

export const authorizations: Operation[] = [list, listRenewable, renew, file];
