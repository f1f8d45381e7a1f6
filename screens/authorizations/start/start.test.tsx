/*
 * Runs the start screen and the list of people against a mocked family group and mocked EPS
 * answers, while storage and the contract observer are real. `beforeEach` sets up an online member
 * with document CC 1 whose family is just that member and whom the EPS serves. A test then
 * overrides the family, the EPS states or the session, opens a screen with a contract, and checks
 * the message, the stored people or the route in front. Overrides have to come before the screen
 * opens, because it starts its checks on mounting.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ObserverContracts } from '@/app/observers';
import { advanceTimers, press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { clearAllAsyncStorage, getObjectFromAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';
import * as contracts from '@/services/contracts';
import * as familyGroup from '@/services/familyGroup';
import type { ContractRecord } from '@/services/types';

import { InicioAutorizaciones } from './InicioAutorizaciones';
import { ListaBeneficiarios } from './ListaBeneficiarios';

/**
 * The same document as in the session that `beforeEach` stores, so the contract lists the
 * signed-in member.
 */
const self = { tipoidentificacionbeneficiario: 'CC', numidentificacionbeneficiario: '1', nombreBeneficiario: 'ROJAS,ANA' };

/**
 * In these cases product 31 is the premium contract and 30 the EPS contract. Role 6 is the
 * contributor, 8 a beneficiary and 2 the premium holder. Without `state` the contract has no
 * service state at all, which is a case of its own.
 */
const contract = (idProduct: string, idRol: string, state?: [string, string?], more?: Partial<ContractRecord>): ContractRecord => ({
  idProduct,
  idRol,
  idPlan: '1',
  numContrato: '100',
  famUsr: '1',
  informacionBeneficiarios: [self as never],
  informacionestadoprestacionservicios: state && [{ codEstado: state[0], codCausal: state[1] }],
  ...more,
});
const enabled: [string] = ['0'];

/**
 * By default a nine-year-old child with a known document type, so a test names just what differs.
 * The underscores and the comma in the name let the tests see that it is tidied for display.
 */
const person = (numDoc: string, parentesco = 'HI', edad = 9, tipDoc = '8') =>
  ({ numDoc, parentesco, edad, tipDoc, nombre: `ROJAS_PARDO,N${numDoc}_` }) as familyGroup.FamilyMemberRecord;
const holder = person('1', 'T', 40, '1');

const askFamily = jest.spyOn(familyGroup, 'fetchFamily');
const askEps = jest.spyOn(contracts, 'consultarContratosEPS');
/**
 * Answers by document number, and a number missing from `states` counts as enabled. `numContrato`
 * is the EPS contract that the answer belongs to, which matters when a child is insured under
 * someone else's contract.
 */
const epsStates = (states: Record<string, [string, string?]> = {}, numContrato = '100') =>
  askEps.mockImplementation(async ({ numidentificacioncotizanteobeneficiario: number }, callback) => {
    const [codEstado, codCausal] = states[String(number)] ?? enabled;
    const estadoPrestacionServicio = [{ codEstado, codCausal }];
    // The second argument says that the call itself succeeded. A refusal has to follow from the
    // state codes.
    callback({ beneficiario: [{ datosCotizanteBeneficiario: { numContrato }, estadoPrestacionServicio }] }, false);
  });

async function open(selected: ContractRecord) {
  // The contract is announced before rendering, so the screen finds it selected when it mounts.
  await ObserverContracts.notify(selected);
  renderScreen('InicioAutorizaciones', InicioAutorizaciones);
  // Advancing by zero lets the pending promises of the first checks settle without letting real
  // time pass.
  await advanceTimers(0);
}

const ask = () => press('Solicitar Autorización');

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(network, 'isOnline').mockResolvedValue(true);
  // Storage outlives a test, so it is emptied before the session is written. Otherwise people
  // stored by one test would show up in the next.
  await clearAllAsyncStorage();
  const datosBasicosGenericos = { tipoIdentificacion: 'CC', numIdentificacion: '1' };
  await setMultiValuesFromAsyncStorage({ persona: { datosBasicosGenericos }, tipoDocumento: 'CC', identificacion: '1' });
  askFamily.mockResolvedValue([holder]);
  epsStates();
});

// The first contract lets the member in and the second refuses them while the screen stays
// mounted, so the check can't depend on mounting alone.
test('access is checked again when another contract is selected', async () => {
  await open(contract('30', '6', enabled));
  expect(screen.queryByText('Lo sentimos')).toBeNull();
  // The notification updates a mounted screen, so it has to run inside `act`.
  await act(() => ObserverContracts.notify(contract('31', '1')));
  screen.getByText('Lo sentimos');
  pressBack();
  await advanceTimers(400);
  expect(routeInFront().name).toBe('Home');
});

/**
 * State 10 with cause 18 is the one pair that `suspensionRefusal` reads as arrears. The cases with
 * 10 and 1 and with 3 and 18 show that a single matching code is not enough.
 */
const arrears: [string, string] = ['10', '18'];
/**
 * Marks a contract as unpaid although its service state is enabled.
 */
const unpaid = { suspendedForNonPayment: true };

// Each row gives a contract, a part of the expected message, the button that closes it and the
// route afterwards. Only the contributor is offered the periods in arrears. The others stay on the
// start screen, except the premium member without an active EPS contract, who goes to Home.
test.each([
  ['a contributor in arrears', contract('30', '6', arrears), 'en mora, para obtener', 'PERÍODOS EN MORA', 'ConsultaPeriodosMora'],
  ['the holder of a premium contract in arrears', contract('31', '2', enabled, unpaid), 'en mora. Si deseas', 'ACEPTAR', 'InicioAutorizaciones'],
  ['a beneficiary in arrears', contract('30', '8', arrears), 'en mora. Si deseas', 'ACEPTAR', 'InicioAutorizaciones'],
  ['a member of a contract suspended for another reason', contract('30', '6', ['10', '1']), 'no se encuentra activo', 'ACEPTAR', 'InicioAutorizaciones'],
  ['a member of a contract in another state', contract('30', '6', ['3', '18']), 'no se encuentra activo', 'ACEPTAR', 'InicioAutorizaciones'],
  ['a member of a contract without a state', contract('30', '6'), 'presentando inconvenientes', 'CERRAR', 'InicioAutorizaciones'],
  ['a premium member whose EPS contract has ended', contract('31', '2'), 'la EPS no se encuentra activa', 'ACEPTAR', 'Home'],
] as const)("%s can't request authorizations", async (_case, selected, text, button, route) => {
  // The EPS reports the member as suspended for another reason in each row. The last row depends
  // on this, since its contract carries no state of its own.
  epsStates({ 1: ['10', '1'] });
  await open(selected);
  await ask();
  screen.getByText(new RegExp(text));
  await press(button);
  await advanceTimers(400);
  expect(routeInFront().name).toBe(route);
  // `toEqual` rejects extra parameters, so the member's own arrears open without the
  // `beneficiario` and `numeroContrato` that `arrearsParams` would add.
  if (route === 'ConsultaPeriodosMora') expect(routeInFront().params).toEqual({ backView: 'InicioAutorizaciones' });
});

test.each([
  ['an EPS holder can see authorizations of minors who are served or suspended', contract('30', '6', enabled), 'Consultar Autorización', '1 2 4'],
  ['an EPS holder can request authorizations for minors who are served', contract('30', '6', enabled), 'Solicitar Autorización', '1 2'],
  ['a premium holder can see authorizations of all minors', contract('31', '2'), 'Consultar Autorización', '1 2 4 7'],
  ['a beneficiary only sees their own authorizations', contract('30', '8', enabled), 'Consultar Autorización', '1'],
])('%s', async (_case, selected, action, numbers) => {
  // Person 3 is 18 and so no minor, 5 is not a child and 6 has an unknown document type, so these
  // three drop out for a holder. That leaves 1, 2, 4 and 7 for the EPS check.
  askFamily.mockResolvedValue([holder, person('2', 'HI', 17), person('3', 'HI', 18), person('4'), person('5', 'CO'), person('6', 'HI', 9, '99'), person('7')]);
  // Person 4 is suspended and 7 is in another state. Consulting therefore keeps 4 but not 7,
  // requesting drops both, and a premium contract keeps both because the EPS isn't asked.
  epsStates({ 4: arrears, 7: ['3'] });
  await open(selected);
  await press(action);
  const stored: familyGroup.FamilyMemberRecord[] = await getObjectFromAsyncStorage('beneficiariosContrato');
  expect(stored.map(({ numDoc }) => numDoc).join(' ')).toBe(numbers);
  // If the member is the only person, the list is skipped and they are passed on directly. The
  // name `ROJAS_PARDO,N1_` arrives as `N1 ROJAS PARDO`.
  expect(routeInFront()).toMatchObject(
    numbers === '1'
      ? { name: 'ConsultaAutorizaciones', params: { userSel: { nombre: 'N1 ROJAS PARDO', tipoDocumento: 'CC', isBeneficiario: true } } }
      : { name: 'ListaBeneficiarios' },
  );
});

// The only person here is not the member, so nobody is chosen on the holder's behalf.
test('a holder has to choose a child even if it is the only person', async () => {
  askFamily.mockResolvedValue([person('2')]);
  await open(contract('30', '6', enabled));
  await ask();
  expect(routeInFront()).toEqual({ name: 'ListaBeneficiarios', params: { action: 'SolicitudAutorizacion' } });
});

test('a member who has just turned 18 is found under their old document type, but requests use the new one', async () => {
  await setMultiValuesFromAsyncStorage({ identificacion: '1020304123' });
  // The family record still says TI while the session says CC. `tipDoc` keeps the code of the old
  // type, 8, and `tipoDocumento` takes the new one.
  askFamily.mockResolvedValue([person('1020304123', 'T', 18, 'TI')]);
  await open(contract('31', '2'));
  await ask();
  expect(routeInFront()).toMatchObject({ name: 'TipoSolicitud', params: { userSel: { tipDoc: '8', tipoDocumento: 'CC' } } });
  expect(askEps.mock.lastCall![0].tipoidentificacioncotizanteobeneficiario).toBe('CC');
});

test('people found after the member has left the screen are not stored', async () => {
  let find: (family: familyGroup.FamilyMemberRecord[]) => void;
  // The family stays pending until the test calls `find`, which places the answer after the member
  // has gone back.
  askFamily.mockReturnValue(new Promise((resolve) => (find = resolve)));
  await open(contract('31', '2'));
  await press('Consultar Autorización');
  pressBack();
  await act(async () => find([holder]));
  // Storage was emptied before the test, so null shows that nothing was written.
  expect(await getObjectFromAsyncStorage('beneficiariosContrato')).toBeNull();
});

test.each([
  ['100', /en mora, para obtener/, 'PERÍODOS EN MORA', 'ConsultaPeriodosMora'],
  ['200', /en mora. Si deseas/, 'CERRAR', 'InicioAutorizaciones'],
] as const)(
  'for a child in arrears in EPS contract %s, the contributor of contract 100 sees the right message',
  async (insuredBy, text, button, route) => {
    // The child's arrears belong to the EPS contract in `insuredBy`. With 100 it is the
    // contributor's own contract, so they can open the periods. With 200 someone else pays, and
    // the message can just be closed.
    epsStates({ 2: arrears }, insuredBy);
    // The list screen is opened directly, so the people whom the start screen would have stored
    // are written here.
    await setMultiValuesFromAsyncStorage({ beneficiariosContrato: [holder, person('2')] });
    // The selected contract is the premium one, and the EPS contract in arrears is merely among
    // the member's contracts.
    ObserverContracts.contracts = [contract('31', '3'), contract('30', '6', arrears)];
    await ObserverContracts.notify(contract('31', '3'));
    renderScreen('ListaBeneficiarios', ListaBeneficiarios, { params: { action: 'SolicitudAutorizacion' } });
    await advanceTimers(0);
    screen.getByText('Selecciona el usuario que deseas solicitar.');
    fireEvent.press(screen.getByText('N2 Rojas Pardo'));
    await advanceTimers(0);
    screen.getByText(text);
    await press(button);
    await advanceTimers(400);
    expect(routeInFront().name).toBe(route);
  },
);
