/*
 * Answers requests for medical orders and laboratory results, both as lists and as PDF documents.
 * The list requests name a person by document type and number, which `personInCare` accepts or
 * rejects. The other requests carry only the key of a record, so `inCare` first gathers the
 * records of everyone the member may see and the key is looked up among those. The keys come from
 * the lists: an encounter's identifier leads to its orders, and an order's number to its document.
 */
import type { Member, Person } from '../members';
import { encounters, labOrders, type Encounter, type LabOrder } from '../members/clinical';
import { badRequest, ok, standardHeaders, type Operation } from '../operation';
import { pdf } from '../pdf';
import { setting } from '../settings';

import { identifier, type Identifiers, personInCare } from './familyGroup';
import { portal } from './portal';

/**
 * Also the answer for a record or order that isn't found, so the response doesn't reveal whether
 * the key belongs to somebody else.
 */
const notInCare = () => badRequest('the member may not see the person');

/**
 * Without a patient or identifiers, the type and number are undefined and match nobody, so the
 * caller gets undefined and must check for it.
 */
const patientOf = (member: Member | undefined, { identifier: identifiers }: { identifier?: Identifiers } = {}) =>
  personInCare(
    member,
    identifier(identifiers, 'TIPO_IDENTIFICACION'),
    identifier(identifiers, 'NUMERO_IDENTIFICACION'),
  );

/**
 * Keeps each record together with its person, because the PDF needs the name as well. Filtering
 * people before their records are read is what limits the key lookups below to permitted data.
 */
const inCare = <T>(member: Member | undefined, recordsOf: (person: Person) => T[]) =>
  member!.family
    .filter((person) => personInCare(member, person.tipoIdentificacion, person.numIdentificacion))
    .flatMap((person) => recordsOf(person).map((record) => ({ person, record })));

const base64 = (title: string, person: Person, lines: string[]) =>
  pdf(title, [`${person.primerNombre} ${person.primerApellido}`, ...lines]).toString('base64');

/**
 * The date pattern is day first, as in 15/01/2027. It checks only the digits, so 99/99/2027
 * matches too.
 */
const detailHeaders = {
  'Content-Type': 'application/json',
  Accept: 'application/json',
  codAplicacion: setting('APPLICATION_CODE'),
  fechaPeticion: /^\d\d\/\d\d\/\d{4}$/,
  funcionNegocio: 'carpetasalud',
  sistemaFacturador: 'Sostenibilidad Torvex',
};
/**
 * The detail request does without `idPeticion`, which is why it declares the smaller set.
 */
const orderHeaders = { ...detailHeaders, idPeticion: setting('MEDICAL_ORDERS_REQUEST_ID') };

const encounterPath = '/gateway/vurn/api/healthcareModel/serviceProvision/service/attention/encounter/v1.0.0/';
const APPLICATION = 'HC01';

const asEncounter = ({ identifier: key, start, kind, specialty, branch, doctor }: Encounter) => ({
  identifier: key,
  codAplicacion: APPLICATION,
  startDate: start.format('YYYY-MM-DDTHH:mm:ss'),
  class: [{ value: kind }],
  serviceType: specialty ? [{ value: specialty }] : [],
  serviceProvider: { identifier: [{ value: branch }] },
  practicionerName: doctor,
});

/**
 * Checks the shape only: 2027-01-15T10:00:00 matches, and so would month 13, but a trailing Z or a
 * fraction of a second doesn't.
 */
const time = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/;

const listEncounters: Operation = {
  name: 'obtenerOrdenesMedicas',
  method: 'POST',
  path: `${encounterPath}obtainEncounter`,
  token: 'user',
  headers: orderHeaders,
  body: ['patient', 'period', 'months'],
  empty: { encounter: [] },
  handle({ body: { patient, period }, member }) {
    const person = patientOf(member, patient);
    if (!person) return notInCare();
    if (!time.test(period.start) || !time.test(period.end)) {
      return badRequest('the period is not in the format YYYY-MM-DDTHH:mm:ss');
    }
    // Both ends are inclusive, so an encounter that starts exactly at `period.start` or
    // `period.end` is kept.
    const found = encounters(person).filter(({ start }) => !start.isBefore(period.start) && !start.isAfter(period.end));
    return ok({ encounter: found.map(asEncounter) });
  },
};

/**
 * The identifier may arrive as a number or as text. A different application code finds nothing,
 * just like an unknown identifier.
 */
const encounterOf = (member: Member | undefined, body: { identifier: string; codAplicacion: string }) =>
  inCare(member, encounters).find(
    ({ record }) => record.identifier === String(body.identifier) && body.codAplicacion === APPLICATION,
  );

const detail: Operation = {
  name: 'obtenerOrdenesMedicas/detail',
  method: 'POST',
  path: `${encounterPath}obtainDetailedEncounter`,
  token: 'user',
  headers: detailHeaders,
  body: ['identifier', 'codAplicacion'],
  empty: { serviceRequest: [] },
  handle({ body, member }) {
    const found = encounterOf(member, body);
    if (!found) return notInCare();
    // Clients read the three values by position: a counter from 1, the order number and the name.
    // The second value is what `obtenerArchivoPdf` expects as `numOrder`.
    const serviceRequest = found.record.orders.map(({ number, name }, index) => [
      { value: String(index + 1) },
      { value: number },
      { value: name },
    ]);
    return ok({ serviceRequest });
  },
};

const orderDocument: Operation = {
  name: 'obtenerArchivoPdf',
  method: 'POST',
  path: `${portal}medical-orders-eps-rest/medical-orders/generate-pdf`,
  token: 'user',
  headers: orderHeaders,
  body: ['identifier', 'codAplicacion', 'numOrder'],
  empty: { data: [] },
  handle({ body, member }) {
    const found = encounterOf(member, body);
    // The comparison is strict, so `numOrder` must have the same type as the number in the detail
    // answer.
    const order = found?.record.orders.find(({ number }) => number === body.numOrder);
    if (!found || !order) return notInCare();
    // A failed document is still an OK answer: the entry has a `code` in place of
    // `medicalOrderPdf`, so callers must look at the entry and not just at the status.
    if (order.failure) return ok({ data: [{ code: order.failure }] });
    const { start, doctor } = found.record;
    const lines = [order.name, `Orden No. ${order.number}`, start.format('DD/MM/YYYY'), doctor];
    return ok({ data: [{ medicalOrderPdf: base64('Orden médica', found.person, lines) }] });
  },
};

const labHeaders = {
  Accept: 'application/json',
  tipoConsulta: '1',
  fechaPeticion: standardHeaders.fechaPeticion!,
  codigoSistema: '01',
  'Content-Type': 'application/json',
};

/**
 * Order 123 of 2026 becomes "2026123". The list sends this value as `year_orden` and the download
 * compares its `:order` parameter with it, so both must keep using the same function.
 */
const yearOrder = ({ number, date }: LabOrder) => `${date.year()}${number}`;

const listLabOrders: Operation = {
  name: 'obtenerLaboratorios',
  method: 'POST',
  path: '/gateway/vurn/api/resultadoslaboratorio/v1.0.0/resultadoslaboratorio',
  token: 'user',
  headers: labHeaders,
  body: [
    'opcion',
    'txtApellido',
    'txtFecha',
    'txtHistoria',
    'txtTipoUsuario',
    'txtCodigo',
    'txtUsuario',
    'txtIdPaciente',
  ],
  empty: { Ordenes: [] },
  handle({ body, member }) {
    const person = personInCare(member, body.txtCodigo, body.txtIdPaciente);
    if (!person) return notInCare();
    const Ordenes = labOrders(person).map((order) => ({
      Fecha: order.date.format('YYYY-MM-DDTHH:mm:ss'),
      modulo: order.module[0],
      nombremodulo: order.module[1],
      ordnumero: order.number,
      year_orden: yearOrder(order),
      fecha_impresion: order.date.add(1, 'day').format('YYYY-MM-DDTHH:mm:ss'),
    }));
    return ok({ Ordenes });
  },
};

const labDocument: Operation = {
  name: 'descargarOrden',
  method: 'GET',
  path: `${portal}document-rest/document/get-laboratory-result-pdf/orden/:order/modulo/:module/usuario/consu`,
  token: 'user',
  headers: labHeaders,
  empty: { data: [] },
  handle({ params, member }) {
    // An order without a module code is requested as `LAB`, since a path segment can't be left
    // out; the list still sends the code as it is.
    const found = inCare(member, labOrders).find(
      ({ record }) => yearOrder(record) === params.order && (record.module[0] || 'LAB') === params.module,
    );
    if (!found) return notInCare();
    const { number, date, module } = found.record;
    const lines = [module[1], `Orden No. ${number}`, date.format('DD/MM/YYYY')];
    return ok({ data: [{ laboratoryResultDocument: base64('Resultado de laboratorio', found.person, lines) }] });
  },
};

export const clinical: Operation[] = [listEncounters, detail, orderDocument, listLabOrders, labDocument];
