/*
 * Tests the parts of the header against real stored values: the contract with its selection list,
 * the photo, the account menu and the last sign-in. Most tests write to storage, render, wait for
 * the pending reads with `settle` and then look at the screen. The observers are shared by the
 * whole module, so contracts and photo are cleared before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { GlobalData, setMultiValuesFromAsyncStorage } from '@/core/store';
import { keyValueStore } from '@/platform/keyValueStore';
import type { ContractRecord } from '@/services/types';

import { ObserverContracts, ObserverPhoto } from '../../observers';
import { renderScreen, routeInFront } from '../../screen/renderScreen';
import { HeaderHome } from './HeaderHome';
import { LastLogin } from './LastLogin';
import { NombreContrato } from './NombreContrato';

/**
 * An empty async `act` lets promises started on mount resolve and their state updates render.
 */
const settle = () => act(async () => {});

const contract = (idProduct: string, namePlan: string, changes?: object) =>
  ({ idProduct, namePlan, numContrato: '7', idRol: '2', ...changes }) as ContractRecord;
const eps = contract('30', 'PLAN EPS', { idRol: '6' });
/**
 * In force far into the future, yet shown as "No Habilitado", because the one beneficiary has left
 * and has the same document as the person in `signIn`.
 */
const premium = contract('31', 'PLAN PREMIUM', {
  nameStateContract: 'LIQUIDADO',
  fechaFinVigencia: '2999-12-31',
  informacionBeneficiarios: [
    {
      tipoidentificacionbeneficiario: 'CC',
      numidentificacionbeneficiario: '0123',
      estadoBeneficiarioContrato: 'RETIRADO',
    },
  ],
});

/**
 * A null selection clears one stored by an earlier test, so that loading has to pick a contract
 * itself.
 */
async function signIn(...contratosLogin: ContractRecord[]) {
  const persona = { datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '0123' } };
  await setMultiValuesFromAsyncStorage({ persona, contratosLogin, contratoSeleccionado: null });
}

// Without this, a contract left selected by one test would keep `NombreContrato` from loading in
// the next.
beforeEach(() => {
  Object.assign(ObserverContracts, { contracts: [], selectedContract: undefined });
  ObserverPhoto.photo = undefined;
});

describe('the contract in the header', () => {
  test('shows the loaded contract with its state for the member, without notifying observers', async () => {
    await signIn(premium);
    // Loading on mount must update this instance by itself; the last expectation fails if it does
    // so through a notification.
    const notify = jest.spyOn(ObserverContracts, 'notify');
    render(<NombreContrato ruteName="Home" />);
    await settle();

    expect(screen.getByText('PLAN Premium')).toBeVisible();
    expect(screen.getByText('Contrato No. 7 - No Habilitado')).toBeVisible();
    expect(screen.queryByRole('button')).toBeNull();
    expect(notify).not.toHaveBeenCalled();
  });

  test('lets the member select one of several contracts, which all instances then show', async () => {
    await signIn(eps, premium);
    // Loaded up front, so both instances find a selection on their first render.
    await ObserverContracts.getStateContracts();
    render(
      <>
        <NombreContrato ruteName="Home" />
        <NombreContrato ruteName="Sidebar" onSideBar />
      </>,
    );
    await settle();

    // Both instances have a button of this name, and index 1 is the one in the drawer. No state is
    // part of the name, as this EPS contract has no service entries.
    fireEvent.press(screen.getAllByRole('button', { name: 'PLAN EPS. Cambiar de contrato' })[1]!);
    // The async `act` waits for the work that the selection starts. `void` drops the result of
    // `fireEvent`, leaving the callback without a return value.
    await act(async () => void fireEvent.press(screen.getByRole('radio', { name: /PLAN Premium/ })));
    expect(screen.queryByRole('radio')).toBeNull();
    // Both instances must follow, including the one whose list wasn't opened.
    expect(screen.getAllByRole('button', { name: /^PLAN Premium/ })).toHaveLength(2);
  });
});

// Quotes around the stored text are removed but one inside is kept. A prefix with no image data
// after it counts as no photo.
test.each([
  ['"data:image/jpg;base64,a"b"', 'data:image/jpg;base64,a"b'],
  ['data:image/jpg;base64,', undefined],
  [null, undefined],
])('the stored photo %s is shown as %s', async (foto_user, uri) => {
  await setMultiValuesFromAsyncStorage({ foto_user });
  renderScreen('Home', ({ navigation }) => <HeaderHome navigation={navigation} />);
  await settle();
  expect(screen.queryByRole('img', { name: 'Tu foto' })?.props.source.uri).toBe(uri);
});

describe('the account menu', () => {
  // Leaving out `screenName` passes undefined, so the default "Home" of `HeaderHome` applies
  // although the route in front is `MisDatos`.
  const open = async (flag: string, screenName?: 'MisDatos') => {
    GlobalData.addStringConstants({ MOSTRAR_OPCION_MIS_DATOS_EDITAR: flag });
    renderScreen('MisDatos', ({ navigation }) => <HeaderHome navigation={navigation} screen={screenName} />);
    await settle();
    fireEvent.press(screen.getByRole('button', { name: 'Opciones de la cuenta' }));
  };
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

  // The editors open after a delay, which the tests step through by hand.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    ['Información básica', 'EditarBasicos', 'MisDatos'],
    ['Información de contacto', 'EditarContacto', undefined],
    ['Cambiar contraseña', 'EditarPassword', 'MisDatos'],
  ] as const)('"%s" closes the menu, then opens "%s" with the screen to return to', async (entry, editor, screenName) => {
    await open('true', screenName);
    press(entry);
    expect(screen.queryByText(entry)).toBeNull();
    // The menu is already gone but the route must not change before the 500 ms have passed.
    expect(routeInFront().name).toBe('MisDatos');
    act(() => jest.advanceTimersByTime(500));
    expect(routeInFront()).toEqual({ name: editor, params: { backScreen: screenName ?? 'Home' } });
  });

  test('hides "Información básica" unless MOSTRAR_OPCION_MIS_DATOS_EDITAR is "true", and closes after a press beside it', async () => {
    await open('TRUE');
    expect(screen.queryByText('Información básica')).toBeNull();
    press('Cerrar opciones');
    expect(screen.queryByText('Cerrar sesión')).toBeNull();
  });
});

// "ayer" is no date, so the text stays empty.
test.each([
  ['2024-03-05T09:04:05', '5/03/2024 9:04:05'],
  ['2024-11-12T23:10:00', '12/11/2024 23:10:00'],
  ['ayer', ''],
])('a sign-in at "%s" is shown as "%s"', async (lastTime, text) => {
  await setMultiValuesFromAsyncStorage({ lastTime });
  render(<LastLogin />);
  await settle();
  expect(screen.getByText(text)).toBeVisible();
});

test("a sign-in time that can't be read is not shown as the current time", async () => {
  // Rejects just the next read, which is the one `LastLogin` makes on mount.
  jest.spyOn(keyValueStore, 'get').mockRejectedValueOnce(new Error());
  render(<LastLogin />);
  await settle();
  // A date or time would contain a digit, so this catches one in whatever format.
  expect(screen.queryByText(/\d/)).toBeNull();
});
