/*
 * Checks that three of the clinical operations apply the same access rule: a member gets their own
 * records and, as a holder, those of a child under 18, while a request for another relative gets
 * 400. The requests go through the dispatcher with a bearer token and a ticket, not straight to
 * the handlers. The cases share one sandbox state and pick the person by position in the signed-in
 * member's `family`, so they depend on the order of that list.
 */
import { createControl } from '../control';
import { createDispatcher } from '../dispatch';
import { encounters } from '../members/clinical';
import { setting } from '../settings';
import { SandboxState } from '../state';

import { clinical } from './clinical';

const state = new SandboxState();
const dispatch = createDispatcher(clinical, state, createControl(state, clinical));
const mother = state.findMember('CC', '1020304050')!;
const daughter = state.findMember('CC', '1020304114')!;

const json = { 'content-type': 'application/json', accept: 'application/json' };
const orderHeaders = {
  ...json,
  codaplicacion: setting('APPLICATION_CODE'),
  fechapeticion: '15/01/2027',
  funcionnegocio: 'carpetasalud',
  sistemafacturador: 'Sostenibilidad Torvex',
};
const labHeaders = { ...json, tipoconsulta: '1', fechapeticion: '2027-01-15T10:00:00', codigosistema: '01' };
const emptyTexts = { opcion: '1', txtApellido: '', txtFecha: '', txtHistoria: '', txtTipoUsuario: '', txtUsuario: '' };

// The last column is an index into the signed-in member's own `family`: 1 is the husband for the
// mother, but the mother for the daughter.
test.each([
  [200, 'a mother who requests her own records', mother, 0],
  [400, "a mother who requests her husband's records", mother, 1],
  [400, "a mother who requests her adult daughter's records", mother, 2],
  [200, "a mother who requests her ten-year-old son's records", mother, 3],
  [200, 'a beneficiary who requests her own records', daughter, 0],
  [400, "a beneficiary who requests her mother's records", daughter, 1],
  [400, "a beneficiary who requests her little brother's records", daughter, 2],
])('responds with %i to %s', async (status, _case, member, index) => {
  jest.spyOn(console, 'log').mockImplementation();
  const authorization = `Bearer ${state.issueToken(member)}`;
  // Uses the declared path verbatim, so it only suits operations without path parameters. Each
  // call issues its own ticket.
  const ask = (operation: string, headers: Record<string, string>, body: object) => {
    const { method, path } = clinical.find(({ name }) => name === operation)!;
    const url = new URL(path, 'http://localhost');
    const ticket = state.issueTicket('ST', member);
    return dispatch({ method, url, headers: { ...headers, authorization }, ticket, body });
  };

  const person = member.family[index]!;
  const { tipoIdentificacion: type, numIdentificacion: number } = person;
  const identifier = [{ type: 'TIPO_IDENTIFICACION', value: type }, { type: 'NUMERO_IDENTIFICACION', value: number }];
  const period = { start: '2020-01-01T00:00:00', end: '2099-01-01T00:00:00' };
  // The detail request takes the person's first encounter, so a person in the table without
  // encounters would make the test throw before any status is compared.
  const answers = await Promise.all([
    ask(
      'obtenerOrdenesMedicas',
      { ...orderHeaders, idpeticion: setting('MEDICAL_ORDERS_REQUEST_ID') },
      { patient: { identifier }, period, months: 12 },
    ),
    ask('obtenerOrdenesMedicas/detail', orderHeaders, {
      identifier: encounters(person)[0]!.identifier,
      codAplicacion: 'HC01',
    }),
    ask('obtenerLaboratorios', labHeaders, { ...emptyTexts, txtCodigo: type, txtIdPaciente: number }),
  ]);
  expect(answers.map((answer) => answer.status)).toEqual([status, status, status]);
});
