import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform, Text } from 'react-native';

import * as network from '@/platform/network';

import { ModalGeneral } from '../message';
import { navigationRef, onAction, type ScreenProps } from '../routes';
import { goBackOr, setStringConstants, useBackButton, useMessage, useOnOpen, useParameters, useTimers } from '.';
import { openScreen, pressBack, routeInFront } from './openScreen';

/** A screen that only shows something. */
function Regulations({ navigation }: ScreenProps<'InicioNormatividad'>) {
  const parameter = useParameters();
  useBackButton(() => goBackOr(navigation, 'Home'));
  return <Text>{parameter('TXT_BUSQUEDA_FILTRO')}</Text>;
}

const service = jest.fn<Promise<string>, [identificacion: unknown]>();

/** A screen that loads, and leads back when that fails. */
function Results({ navigation, route }: ScreenProps<'Laboratorios'>) {
  const { iosWait } = useTimers();
  const { message, showMessage, hasNetwork } = useMessage();
  const [results, setResults] = useState('');

  const back = () => iosWait(() => navigation.replace('InicioResultadosMedicos'));
  useBackButton(back);

  useOnOpen(async () => {
    if (!(await hasNetwork(back))) return;
    try {
      setResults(await service(route.params?.identificacion));
    } catch {
      showMessage('error_interno', back);
    }
  });

  return (
    <>
      <Text>{results}</Text>
      <ModalGeneral {...message} />
    </>
  );
}

const setConnected = (isConnected: boolean) => jest.spyOn(network, 'isOnline').mockResolvedValue(isConnected);

async function openResults() {
  openScreen('Laboratorios', Results, { params: { identificacion: '1' } });
  await act(async () => {});
}

const pressButton = () => fireEvent.press(screen.getByRole('button', { name: 'CERRAR' }));

beforeEach(() => {
  jest.useFakeTimers();
  setConnected(true);
});

afterEach(() => jest.restoreAllMocks());

test.each([
  ['built-in text', {}, 'Búsqueda por rango de periodo.'],
  ['built-in text in place of an empty one', { TXT_BUSQUEDA_FILTRO: '' }, 'Búsqueda por rango de periodo.'],
  ["the server's text", { TXT_BUSQUEDA_FILTRO: 'Busca' }, 'Busca'],
])('a screen keeps the parameters of its creation: %s', (_case, parameters, text) => {
  setStringConstants(parameters);
  openScreen('InicioNormatividad', Regulations);
  setStringConstants({ TXT_BUSQUEDA_FILTRO: 'Otro' });
  act(() => navigationRef.navigate('Map'));
  act(() => navigationRef.goBack());
  expect(screen.getByText(text)).toBeTruthy();
});

describe('the back button', () => {
  test('goes back, or to the given route when nothing is beneath', () => {
    openScreen('InicioNormatividad', Regulations, { beneath: ['Ayuda'] });
    pressBack();
    expect(routeInFront().name).toBe('Ayuda');
    screen.unmount();

    openScreen('InicioNormatividad', Regulations);
    pressBack();
    expect(routeInFront().name).toBe('Home');
  });

  test('is the business of the screen in front alone', async () => {
    service.mockResolvedValue('');
    await openResults();
    act(() => navigationRef.navigate('Map'));
    pressBack();
    expect(routeInFront().name).toBe('Laboratorios');
  });
});

describe('a message', () => {
  test.each([
    ['the device is offline', () => setConnected(false), 'El dispositivo no tiene conexión a internet'],
    ['the service fails', () => service.mockRejectedValue(new Error()), 'Error Interno'],
  ])('appears when %s, and its button leads on', async (_case, prepare, title) => {
    prepare();
    await openResults();
    expect(screen.getByText(title)).toBeTruthy();
    pressButton();
    expect(screen.queryByText(title)).toBeNull();
    expect(routeInFront().name).toBe('Laboratorios');
    act(() => jest.advanceTimersByTime(400));
    expect(routeInFront().name).toBe('InicioResultadosMedicos');
  });

  test('keeps nobody waiting on Android', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    service.mockRejectedValue(new Error());
    await openResults();
    pressButton();
    expect(routeInFront().name).toBe('InicioResultadosMedicos');
  });
});

test('a screen that has left moves nobody any more', async () => {
  service.mockResolvedValue('3,5 mg');
  await openResults();
  expect(screen.getByText('3,5 mg')).toBeTruthy();
  pressBack();
  act(() => onAction(false));
  act(() => jest.advanceTimersByTime(400));
  expect(routeInFront()).toEqual({ name: 'Login', params: { showMessage: true } });
});
