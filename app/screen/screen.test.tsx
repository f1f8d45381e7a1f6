/*
 * Tests the screen hooks through small screens rendered in a real navigator, with the network, the
 * document viewer and the service mocked. Each test sets up its mocks before rendering, because
 * loading starts when the screen mounts, and then checks the visible text or the route in front.
 * Timers are fake, so the delay between closing a message and leaving the screen passes only when
 * a test advances it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';

import * as network from '@/platform/network';
import * as documents from '@/services/documents';

import { InnerScreen } from '../layout';
import { handleIdleChange, navigationRef, onAction, type ScreenProps, unlockSession } from '../routes';
import { goBackOr, setStringConstants, useBackButton, useDownload, useLoad, useMessage, useParameters } from '.';
import { pressBack, renderScreen, routeInFront } from './renderScreen';

function Regulations({ navigation }: ScreenProps<'InicioNormatividad'>) {
  const parameter = useParameters();
  useBackButton(() => goBackOr(navigation, 'Home'));
  return <Text>{parameter('TXT_BUSQUEDA_FILTRO')}</Text>;
}

const service = jest.fn<Promise<string>, [period?: string]>();

/**
 * Both failures end in `back`: `requireNetwork` gets it for the offline message, and
 * `showMessageAndLeave` for a failed load. The service is not called unless `requireNetwork` gives
 * a truthy result.
 */
function Results({ navigation }: ScreenProps<'Laboratorios'>) {
  const { message, showMessageAndLeave, requireNetwork } = useMessage();
  const back = () => navigation.replace('InicioResultadosMedicos');
  const {
    data: results,
    isLoading,
    reload,
  } = useLoad(
    async (period?: string) => (await requireNetwork(back)) && service(period),
    () => showMessageAndLeave('error_interno', back),
  );

  return (
    <InnerScreen title="Laboratorio" onBack={back} message={message} isLoading={isLoading}>
      <Text>{results}</Text>
      <Text onPress={() => reload('2025')}>2025</Text>
      <Text onPress={() => reload('2026')}>2026</Text>
    </InnerScreen>
  );
}

const setConnected = (isConnected: boolean) => jest.spyOn(network, 'isOnline').mockResolvedValue(isConnected);

/**
 * The empty `act` lets the network check and an already settled service answer reach the screen
 * before the test goes on.
 */
async function openResults() {
  renderScreen('Laboratorios', Results);
  await act(async () => {});
}

const pressButton = () => fireEvent.press(screen.getByRole('button', { name: 'CERRAR' }));

beforeEach(() => {
  jest.useFakeTimers();
  setConnected(true);
});

afterEach(() => jest.restoreAllMocks());

test.each([
  ['the built-in text', {}, 'Búsqueda por rango de periodo.'],
  ['the built-in text instead of an empty one', { TXT_BUSQUEDA_FILTRO: '' }, 'Búsqueda por rango de periodo.'],
  ["the server's text", { TXT_BUSQUEDA_FILTRO: 'Busca' }, 'Busca'],
])('a screen keeps the parameters that it was created with: %s', (_case, parameters, text) => {
  setStringConstants(parameters);
  renderScreen('InicioNormatividad', Regulations);
  // This comes after the screen was created, so it must not show up there.
  setStringConstants({ TXT_BUSQUEDA_FILTRO: 'Otro' });
  // The screen stays mounted beneath "Ayuda", and `useIsFocused` renders it again as focus leaves
  // and returns. Constants read afresh at each render would now show "Otro".
  act(() => navigationRef.navigate('Ayuda'));
  act(() => navigationRef.goBack());
  expect(screen.getByText(text)).toBeTruthy();
});

describe('the back button', () => {
  test('goes back, or opens the given route if there is no previous screen', () => {
    renderScreen('InicioNormatividad', Regulations, { beneath: ['Ayuda'] });
    pressBack();
    expect(routeInFront().name).toBe('Ayuda');
    // The next render takes over the shared `navigationRef`, so the first navigator has to go
    // before it.
    screen.unmount();

    renderScreen('InicioNormatividad', Regulations);
    pressBack();
    expect(routeInFront().name).toBe('Home');
  });

  test('is only handled by the screen in front', async () => {
    service.mockResolvedValue('');
    await openResults();
    act(() => navigationRef.navigate('Ayuda'));
    // If `Results` handled this press from beneath, `stackRouter` would drop its `replace` as late
    // and "Ayuda" would stay in front.
    pressBack();
    expect(routeInFront().name).toBe('Laboratorios');
  });
});

describe('a message', () => {
  test.each([
    ['the device is offline', () => setConnected(false), 'El dispositivo no tiene conexión a internet'],
    ['the service fails', () => service.mockRejectedValue(new Error()), 'Error Interno'],
  ])('appears if %s, and its button leaves the screen', async (_case, prepare, title) => {
    prepare();
    await openResults();
    expect(screen.getByText(title)).toBeTruthy();
    pressButton();
    expect(screen.queryByText(title)).toBeNull();
    // The message is gone at once, but the screen leaves only after a delay, which has passed by
    // 400 ms.
    expect(routeInFront().name).toBe('Laboratorios');
    act(() => jest.advanceTimersByTime(400));
    expect(routeInFront().name).toBe('InicioResultadosMedicos');
  });

  test('leaves the screen without delay on Android', async () => {
    // No timer is advanced in this test, so a delayed exit would leave "Laboratorios" in front.
    // `restoreAllMocks` puts the platform back.
    jest.replaceProperty(Platform, 'OS', 'android');
    service.mockRejectedValue(new Error());
    await openResults();
    pressButton();
    expect(routeInFront().name).toBe('InicioResultadosMedicos');
  });
});

test('only the latest load counts, whichever finishes first, and a failed one keeps the previous data', async () => {
  // Holds the resolver of each request under its period, so the test decides which one finishes
  // first.
  const answers = new Map<unknown, (result: string) => void>();
  service.mockImplementation((period) => new Promise((resolve) => answers.set(period, resolve)));
  const choose = async (period: string) =>
    act(async () => void fireEvent.press(screen.getByText(period, { includeHiddenElements: true })));
  await openResults();
  await choose('2025');
  await choose('2026');
  // The later choice, 2026, is answered first. The answer for 2025 then arrives last but is
  // outdated, so "3,5 mg" must stay and the loading label must be gone.
  await act(async () => answers.get('2026')!('3,5 mg'));
  await act(async () => answers.get('2025')!('4,5 mg'));
  expect([screen.queryByText('3,5 mg'), screen.queryByLabelText('Cargando')]).toEqual([expect.anything(), null]);

  // A rejection without an error object must count as a failure too.
  service.mockRejectedValue(undefined);
  await choose('2025');
  expect(screen.getByText('Error Interno')).toBeTruthy();
  expect(screen.getByText('3,5 mg', { includeHiddenElements: true })).toBeTruthy();
});

test('data that could not load offline is loaded when the network is back', async () => {
  let report!: Parameters<typeof network.onNetworkState>[0];
  jest.spyOn(network, 'onNetworkState').mockImplementation((listener) => {
    // Keeps the hook's listener, so the test can announce connection changes itself.
    report = listener;
    return () => {};
  });
  const reportConnection = (isConnected: boolean | null) => act(async () => report({ isConnected } as network.NetworkState));
  function Videos() {
    const { message, requireNetwork } = useMessage();
    const { data } = useLoad(
      async () => (await requireNetwork()) && service(),
      () => {},
    );
    return <Text>{message.modalVisible ? message.error : data}</Text>;
  }
  // The calls are counted below, so those of earlier tests must not be included.
  service.mockReset().mockResolvedValue('3,5 mg');
  setConnected(false);
  renderScreen('VideoTutoriales', Videos);
  await act(async () => {});
  await reportConnection(false);
  // With the device online again, a reload set off by the unknown state `null` would get through
  // `requireNetwork` and reach the service, where the next check would notice it. Only a reported
  // `true` may start it.
  setConnected(true);
  await reportConnection(null);
  expect(service).not.toHaveBeenCalled();
  await reportConnection(true);
  expect(screen.getByText('3,5 mg')).toBeTruthy();
  expect(service).toHaveBeenCalledTimes(1);
});

test.each([
  ['while another screen is in front', 1, () => {}],
  ['after the session has expired', 0, () => handleIdleChange(false)],
])('a document that arrives %s opens %d times', async (_case, times, meanwhile) => {
  function Certificates() {
    const { download } = useDownload(useMessage());
    return <Text onPress={() => download({ fetch: service, name: 'certificado' })}>DESCARGAR</Text>;
  }
  const show = jest.spyOn(documents, 'mostrarArchivoBase64').mockResolvedValue();
  let answer!: (document: string) => void;
  service.mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  renderScreen('InicioCertificados', Certificates);
  await act(async () => void fireEvent.press(screen.getByText('DESCARGAR')));
  // "Terminos" opens on top, so the screen that asked for the document stays mounted. It is also a
  // public route, so `handleIdleChange` locks the session without replacing anything. That leaves
  // the `isSessionLocked` check in `useDownload` as what keeps the document closed in the second
  // case.
  act(() => navigationRef.navigate('Terminos'));
  meanwhile();
  await act(async () => answer('JVBERi0='));
  // The lock is module state that would carry over into later tests. It is lifted before the
  // check, so that a failing check can't leave it on.
  unlockSession();
  expect(show).toHaveBeenCalledTimes(times);
});

test('a removed screen can no longer navigate', async () => {
  service.mockRejectedValue(new Error());
  await openResults();
  pressButton();
  // The button has already scheduled the exit to "InicioResultadosMedicos". "Login" now replaces
  // the screen, and when the 400 ms have passed, that exit must not replace "Login" in turn.
  act(() => onAction(false));
  act(() => jest.advanceTimersByTime(400));
  expect(routeInFront()).toEqual({ name: 'Login', params: { showMessage: true } });
});
