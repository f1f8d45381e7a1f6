/*
 * Issues membership certificates as PDF documents in Base64, checks the form that orders one by
 * e-mail, and lists a member's employers. `premium` starts from the signed-in member, while
 * `validateCertificateForm` has none and lets `findContract` search all members of the sandbox.
 * Both rely on `holderOf` to tell the holder of a contract from the other people it covers.
 */
import { type ContractRecord, fullName, type Member, type Person } from '../members';
import { matchesLayout } from '../layout';
import { badRequest, ok, type Operation, standardHeaders } from '../operation';
import { pdf } from '../pdf';
import { setting } from '../settings';
import type { SandboxState } from '../state';

import { holderOf } from './contracts';
import { listedPerson, namedPerson, relativeOf } from './familyGroup';

const documentOf = ({ tipoIdentificacion, numIdentificacion }: Person) => `${tipoIdentificacion} ${numIdentificacion}`;

/**
 * The name and the document of the subject come first, then `lines` in the given order.
 */
export const certificate = (title: string, person: Person, lines: string[]) =>
  pdf(title, [fullName(person), documentOf(person), ...lines]).toString('base64');

/** True if the contract covers the person, or if they hold or pay for it. */
const belongs = (member: Member, contract: ContractRecord, person: Person | undefined) =>
  person !== undefined &&
  (holderOf(member, contract) === person ||
    contract.informacionBeneficiarios.some((entry) => listedPerson(member, entry) === person));

/** For services without a user token. */
export function findContract(state: SandboxState, terms: Partial<ContractRecord>, type: string, number: string) {
  // A member whose family includes the person may still have no fitting contract; the search then
  // goes on with the next member. The first member with both wins.
  for (const member of state.members) {
    const person = relativeOf(member, type, number);
    // Every term must be strictly equal to the field of the contract. Empty terms would accept any
    // contract to which the person belongs.
    const contract = member.contratos.find(
      (record) =>
        Object.entries(terms).every(([name, value]) => record[name as keyof ContractRecord] === value) &&
        belongs(member, record, person),
    );
    if (person && contract) return { member, person, contract };
  }
  return undefined;
}

const certificateHeaders = {
  Accept: 'application/json',
  tipoConsulta: '1',
  fechaPeticion: standardHeaders.fechaPeticion!,
  ipPeticion: standardHeaders.ipAddress!,
  codigoSistema: '01',
};
export const formHeaders = {
  ...certificateHeaders,
  IdPeticion: '01',
  CodAplicacion: '01',
  IdTerminal: '1',
  'Content-Type': 'application/json',
};

const premium: Operation = {
  name: 'descargarCertificadoPremium',
  method: 'POST',
  path: '/gateway/vurn/api/assurance/affiliations/certificates/premium/v1.0.0/consultarCertificadoPremiumEmp',
  token: 'user',
  headers: formHeaders,
  body: ['tipoDocumentoTitular', 'numDocumentoTitular', 'tipoCertificado', 'numeroContrato', 'numeroFamilia'],
  empty: { codigoEjecucion: 'ERROR' },
  handle({ body, member }) {
    const contract = member!.contratos.find(
      ({ idProduct, numContrato, famUsr }) =>
        idProduct === '31' && numContrato === body.numeroContrato && famUsr === body.numeroFamilia,
    );
    const holder = namedPerson(member, body.tipoDocumentoTitular, body.numDocumentoTitular);
    // A failed search is answered with status 200 and the code ERROR, not as a bad request. The
    // person named as "Titular" must be the holder of this very contract.
    if (!contract || !holder || holderOf(member, contract) !== holder) return ok({ codigoEjecucion: 'ERROR' });

    const beneficiary = namedPerson(member, body.tipoDocumentoBeneficiario, body.numDocumentoBeneficiario);
    // The `!` relies on `listedPerson` finding every beneficiary of the contract.
    const people = contract.informacionBeneficiarios.map((entry) => listedPerson(member, entry)!);
    // The keys are the certificate types: the holder, all beneficiaries, or the one named in the
    // body. If that person is not a beneficiary of the contract, type 3 gives an empty list.
    const subjects: Record<string, Person[]> = {
      1: [holder],
      2: people,
      3: people.filter((person) => person === beneficiary),
    };
    // The first person heads the certificate and the others become lines. Type 2 with the
    // beneficiaries A, B and C gives a certificate for A that lists B, C, the plan and the
    // contract. An unknown type or an empty list leaves `first` undefined.
    const [first, ...others] = subjects[body.tipoCertificado] ?? [];
    if (!first) return ok({ codigoEjecucion: 'ERROR' });
    const lines = [...others.map(fullName), contract.namePlan, `Contrato ${contract.numContrato}`];
    return ok({ codigoEjecucion: 'OK', certificadoBase64: certificate('Certificado de afiliación', first, lines) });
  },
};

/**
 * Returns the reason for a refusal, or undefined if the form is accepted.
 */
export function validateCertificateForm(form: Record<string, unknown>, state: SandboxState): string | undefined {
  // A "|" inside the message makes a fourth part, so such a message is refused.
  const [channel, email = '', message, ...others] = String(form.location).split('|');
  if (channel !== 'correo' || !message || others.length > 0) return 'location is not "correo|address|message"';
  if (!/^\S+@\S+\.\S+$/.test(email)) return 'location names no e-mail address';

  const [criterion, ...more] = Array.isArray(form.criteria) ? form.criteria : [];
  // "31|5500|CC|pwd:1234" means product 31, contract 5500 and the document CC 1234, once
  // `slice(4)` has removed "pwd:". A missing criterion becomes the text "undefined" and fails the
  // format check.
  const [idProduct, numContrato, type = '', password = ''] = String(criterion).split('|');
  const isInForm = /^[A-Z]{2}$/.test(type) && password.startsWith('pwd:');
  if (more.length > 0 || !isInForm) return 'criteria is not "product|contract|type|pwd:number"';
  const found = findContract(state, { idProduct, numContrato } as Partial<ContractRecord>, type, password.slice(4));
  if (!found) return 'criteria names nobody of the contract';

  const isForAll = form.template === 'affiliateCertificatesPOS2';
  if (!isForAll && form.template !== 'affiliateCertificatesPOS1') return 'template is unknown';
  // `findContract` has already established that the person belongs to the contract; the
  // certificate for all needs its holder as well.
  return isForAll && holderOf(found.member, found.contract) !== found.person
    ? 'only the holder has a certificate for all'
    : undefined;
}

const employers: Operation = {
  name: 'consultarListaEmpresas',
  method: 'POST',
  path: '/gateway/vurn/api/FinancialResourcesManagement/EconomicBenefits/EPSPatientInability/V1.0.0/employersPatientList',
  token: 'user',
  headers: {
    idPeticion: setting('EMPLOYERS_REQUEST_ID'),
    codAplicacion: 'portalEmpleadores',
    idTerminal: '987.234.123.456',
    usuario: 'userEps',
    fechaPeticion: '2021-08-15T15:00:00',
    funcionNegocio: 'incapacidades',
    'Content-Type': 'application/json; charset=UTF-8',
  },
  body: ['patientRequest'],
  empty: { employers: [] },
  handle({ body, member }) {
    // The first family entry is the signed-in member, and the request must carry their
    // identification.
    const [self] = member!.family;
    const identify = [
      { type: 'TIPO_IDENTIFICACION_COTIZANTE', value: self!.tipoIdentificacion },
      { type: 'NUMERO_IDENTIFICACION_COTIZANTE', value: self!.numIdentificacion },
    ];
    if (!matchesLayout(body, { patientRequest: { identify } })) {
      return badRequest('the request is not for the signed-in member');
    }
    // One entry per employment, so an employer with two periods appears twice.
    return ok({
      employers: member!.employment.map(({ employer, start, end }) => ({
        typeWorker: employer.tipoTrabajador,
        name: employer.nombreEmpleador,
        identify: [{ value: employer.tipoIdentificacionEmpleador }, { value: employer.numIdentificacionEmpleador }],
        Period: { start, end },
      })),
    });
  },
};

export const certificates: Operation[] = [premium, employers];
