/*
 * Checks the request screens by what the member sees and which route ends up in front, and checks
 * `hasPortability` by its result and its queries. Service functions, the signed-in person and the
 * network state are replaced by mocks. The screen tests use fake timers, so they must advance them
 * before pending loads and delayed navigation show their effect.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ObserverContracts } from '@/app/observers';
import type { ChosenMember } from '@/app/routes';
import { advanceTimers, press, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import * as network from '@/platform/network';
import * as contracts from '@/services/contracts';
import * as signedIn from '@/services/signedInPerson';
import type { ContractRecord, Persona } from '@/services/types';

import { Permisos } from './Permisos';
import { hasPortability } from './portability';
import { SolicitudAutorizacion } from './SolicitudAutorizacion';
import { TipoSolicitud } from './TipoSolicitud';

const userSel = { nombre: 'ANA', tipoDocumento: 'CC', numDoc: '1', urlPhoto: 'x' } as ChosenMember;

test("if the member's data fails to load, there is no form, and going back keeps the choices", async () => {
  jest.useFakeTimers();
  // The failure is set up before rendering, so the first load of the screen already meets it.
  jest.spyOn(signedIn, 'refreshSignedInPerson').mockRejectedValue(new Error());
  const datosTipoSolicitud = { ciudad: 'CALI', direccion: 'Calle 5' };
  renderScreen('SolicitudAutorizacion', SolicitudAutorizacion, { params: { userSel, datosTipoSolicitud, tipoAutorizacion: 'M' } });
  await advanceTimers(0);
  expect(screen.queryByText('ENVIAR')).toBeNull();
  await press('CERRAR');
  await advanceTimers(400);
  // City and address arrive nested in `datosTipoSolicitud` but go back as separate parameters
  // beside `userSel`. Without them the member would have to enter both again.
  expect(routeInFront()).toEqual({
    name: 'TipoSolicitud',
    params: { userSel, isServiciosSelected: false, ...datosTipoSolicitud, backView: 'SolicitudAutorizacion' },
  });
});

const contract = (idProduct: string, numContrato: string, estadoHabilitado = 'HABILITADO') =>
  ({ idProduct, numContrato, informacionestadoprestacionservicios: [{ codEstado: '0', estadoHabilitado }] }) as ContractRecord;
const premium = contract('31', 'P');
const eps = contract('30', 'E');
const centre = (marcaportabilidad: string) => [{ portabilidad: { marcaportabilidad } }];

// The columns are the selected contract, all contracts, the centres in the insurer's answer and
// the expected result, where `undefined` stands for a thrown error. The first row selects the
// premium contract "P", so the function must skip the suspended "X" and ask about "E".
test.each([
  ['the mark "True" in the EPS contract', premium, [premium, contract('30', 'X', 'SUSPENDIDO'), eps], centre('True'), true],
  ['the mark "False"', eps, [eps], centre('False'), false],
  ['no assigned centre', eps, [eps], [], false],
  ['no EPS contract', premium, [premium], undefined, false],
  ['no mark', eps, [eps], [{}], undefined],
])('finds the portability of a member with %s', async (_case, selected, all, ipsAsignadas, expected) => {
  // The suspended record comes first and has the mark "True". Reading it instead of the enabled
  // one would turn the rows that expect `false` into `true`. `mockReset` also clears the calls of
  // earlier rows, which would otherwise spoil the count of queries.
  const query = jest.spyOn(contracts, 'consultarContratosEPS').mockReset().mockImplementation(async (_person, callback) => {
    const suspended = { estadoPrestacionServicio: [{ codEstado: '10' }], ipsAsignadas: centre('True') };
    callback({ beneficiario: [suspended, { estadoPrestacionServicio: [{ codEstado: 0 }], ipsAsignadas }] }, false);
  });
  expect(await hasPortability(all, selected).catch(() => undefined)).toBe(expected);
  // A premium member without an EPS contract must cause no query at all. In the other rows there
  // is one, with the number of the EPS contract.
  expect(query.mock.calls.map(([{ numcontrato }]) => numcontrato)).toEqual(ipsAsignadas ? ['E'] : []);
});

test('portability that failed to load is requested again before the next screen opens', async () => {
  jest.useFakeTimers();
  jest.spyOn(network, 'isOnline').mockResolvedValue(true);
  const datosContacto = [{ descCiudadDir: 'Cali' }];
  jest.spyOn(signedIn, 'signedInPerson').mockResolvedValue({ personaNatural: { datosContacto } } as Persona);
  const estadoPrestacionServicio = [{ codEstado: '0' }];
  // `mockImplementationOnce` takes precedence for a single call: the first query fails and later
  // ones answer "True". The `portabilidad: true` expected below can therefore come only from a
  // repeated query.
  jest
    .spyOn(contracts, 'consultarContratosEPS')
    .mockImplementation(async (_person, callback) =>
      callback({ beneficiario: [{ estadoPrestacionServicio, ipsAsignadas: centre('True') }] }, false),
    )
    .mockImplementationOnce(async (_person, callback) => callback(null, true));
  await ObserverContracts.notify(eps);
  renderScreen('TipoSolicitud', TipoSolicitud, { params: { userSel, backView: 'InicioAutorizaciones' } });
  await advanceTimers(0);
  // The message about the failed load is closed first. Pressing CONTINUAR then has to wait for the
  // new answer before the route changes.
  await press('CERRAR');
  await press('CONTINUAR');
  await advanceTimers(0);
  expect(routeInFront()).toMatchObject({
    name: 'SolicitudAutorizacion',
    params: { portabilidad: true, datosTipoSolicitud: { ciudad: 'CALI' } },
  });
});

// The dialog is first rendered hidden, to show that its text is absent. Afterwards the touch must
// pass `true` and the button `false`, in this order and without further calls.
test('the dialog about photo permissions calls `dismiss` when it is touched and when it closes', async () => {
  const dismiss = jest.fn();
  const { rerender } = render(<Permisos visiblePermisos={false} dismiss={dismiss} />);
  expect(screen.queryByText('Otorgar Permisos')).toBeNull();
  rerender(<Permisos visiblePermisos dismiss={dismiss} />);
  fireEvent(screen.getByText('Pulsa privacidad'), 'touchStart');
  await press('ACEPTAR');
  expect(dismiss.mock.calls).toEqual([[true], [false]]);
});
