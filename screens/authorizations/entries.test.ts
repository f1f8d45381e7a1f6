/*
 * Checks both list builders, the one for consultation and the one for renewal, with small
 * hand-made records. Each test passes all its records in one call, so that dropping, sorting and
 * conversion are checked together, and then reduces the entries to the compared values.
 */
import type { AuthorizationRequestRecord, RenewableAuthorizationRecord } from '@/services/authorizations';

import { entriesOf as requestsOf } from './consultation/entries';
import { entriesOf as renewalsOf } from './renewal/entries';

/**
 * Builds a request from pairs of state and approval day. Without pairs detalleSolicitud is an
 * empty array, which differs from request 7 below, where the property is absent.
 */
const request = (numeroAutorizacion: number | undefined, tipoAutorizacion: string, ...services: [estado: string, day: string][]) => ({
  numeroAutorizacion,
  tipoAutorizacion,
  detalleSolicitud: services.map(([estado, fechaAprobacion]) => ({ estado, fechaAprobacion })),
});

test('requests are listed newest first, each with its services or its status', () => {
  const entries = requestsOf([
    request(1, 'P', ['COBRADA', '5/3/2024'], ['COBRADA', '']),
    request(2, 'P', ['RADICADO', ''], ['RADICADO', '06/03/2024']),
    request(3, 'R', ['', '']),
    request(4, 'P', ['', '06/03/2024']),
    request(5, 'P', ['COBRADA', '']),
    request(6, 'P'),
    { numeroAutorizacion: 7 } as AuthorizationRequestRecord,
    request(8, 'P', ['COBRADA', '31/12/2023']),
    request(undefined, 'P', ['COBRADA', '05/03/2024']),
    request(10, 'P', ['RADICADO', ''], ['IMPRESA APROBADA', '07/03/2024']),
    request(11, 'P', ['COBRADA', ''], ['PENDIENTE', '']),
  ]);
  // Reduces each entry to a row; the number of services shows whether they were kept or replaced
  // by a status.
  const shown = entries.map(({ numeroSolicitud, fechaSolicitud, estadoSolicitud, servicios }) => [
    numeroSolicitud,
    fechaSolicitud?.format('DD/MM/YYYY'),
    estadoSolicitud,
    servicios.length,
  ]);
  // Requests 4, 6 and 7 are gone because they have no state and are not unread ones of type R.
  // Requests 3 and 11 are undated but undecided, so they lead; 5 is undated and decided, so it
  // ends the list. Request 1 and the one without a number share 5 March and keep their input
  // order, because the sort is stable.
  expect(shown).toEqual([
    ['3', undefined, 'RADICADA', 0],
    ['11', undefined, undefined, 2],
    ['10', '07/03/2024', undefined, 2],
    ['2', '06/03/2024', 'RADICADO', 0],
    ['1', '05/03/2024', undefined, 2],
    ['', '05/03/2024', undefined, 1],
    ['8', '31/12/2023', undefined, 1],
    ['5', undefined, undefined, 1],
  ]);
});

test('renewable authorizations are listed even if some of their data is missing', () => {
  // The empty first identifier is deliberate: the description is read from the second one.
  const procedure = [{ identifier: [{}, { value: 'TERAPIA' }], status: { description: 'COBRADA' } }];
  // Fills the fields that the conversion reads, with dates both with and without a time. The note
  // DOS is not printed, so it must be absent from the observations.
  const whole: RenewableAuthorizationRecord = {
    identifier: [{ value: '2' }],
    applicationDate: '2024-03-05T00:00:00Z',
    occurrence: { start: '2024-03-06', end: '2024-06-06T00:00:00' },
    insurance: { coverage: { insurancePlan: { identifier: [{ value: '1' }, { value: 'PLAN' }] } } },
    procedure,
    isSuitableRenewal: true,
    isRenewed: true,
    note: [{ text: 'UNO', printed: true }, { text: 'DOS', printed: false }, { text: 'TRES', printed: true }],
    performer: { practitioner: { name: 'CLINICA', providerAddress: { text: 'CALLE 1' }, telecom: ['555'] } },
  };
  // The record without a procedure is dropped. The complete one comes last in the input but first
  // in the result, since undated records sort as the oldest.
  const entries = renewalsOf([{ procedure, isSuitableRenewal: true }, { identifier: [{ value: '0' }] }, { procedure }, whole]);
  const shown = entries.map(({ numeroSolicitud, fechaInicio, fechaFin, plan }) => [numeroSolicitud, fechaInicio, fechaFin, plan]);
  expect(shown).toEqual([['2', '06/03/2024', '06/06/2024', '(1) PLAN'], ['', '', '', ''], ['', '', '', '']]);
  // Three entries yield two services, because the record that is not marked as suitable for
  // renewal keeps its entry but gets an empty list.
  const services = entries.flatMap(({ servicios }) => servicios);
  // toMatchObject ignores further properties such as bilateralidad, but the number of services
  // must match.
  expect(services).toMatchObject([
    {
      descripcionServicio: 'TERAPIA',
      estado: 'Autorizado',
      fechaVigencia: '06/06/2024',
      prestadores: { prestadorPractica: 'clinica', prestadorPracticaContacto: 'calle 1\n555' },
      observacion: 'UNO\nTRES',
      estadoRenovacion: 'RENOVADA',
    },
    { descripcionServicio: 'TERAPIA', observacion: '', estadoRenovacion: 'RENOVABLE' },
  ]);
});
