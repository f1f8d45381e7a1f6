/*
 * Checks which URL the two web pages load and where their back button leads. Each test sets the
 * parameters first, then renders a screen with a chosen stack beneath it, reads the URL from the
 * mocked `WebView` and inspects the route in front after leaving. Timers are fake, so the delayed
 * navigation on iOS can be observed before and after it happens.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';

import type { RouteName, RouteParams } from '@/app/routes';
import { setStringConstants } from '@/app/screen';
import { renderScreen, routeInFront } from '@/app/screen/renderScreen';
import type { CodeDeliveryParams } from '@/app/session';
import { settings } from '@/core/environment';
import { GlobalData } from '@/core/store';

import { ProteccionDatos } from './ProteccionDatos';
import { Terminos } from './Terminos';

// A plain string serves as a host component, so the `source` prop can be read without the native
// module.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

beforeEach(() => {
  jest.useFakeTimers();
});

const leave = () => fireEvent.press(screen.getByRole('button', { name: 'Volver' }));
const pageUrl = () => screen.UNSAFE_getByType(WebView).props.source.uri;

const codeEntry = { metodo: 'Login', documentNumber: '12' } as CodeDeliveryParams;

// Each row gives the origin, the route parameters, the routes beneath and the route expected after
// going back. An empty stack exercises the fallback to `Registro`.
test.each<[string, RouteParams['Terminos'], RouteName[], object]>([
  ['a notice', undefined, ['Login'], { name: 'Login' }],
  [
    'the list of devices',
    { isTermAndConditionsBiometrics: true },
    ['DispositivosSeguros'],
    { name: 'DispositivosSeguros' },
  ],
  ['an unknown screen', undefined, [], { name: 'Registro' }],
  [
    'the offer to register the phone',
    { isTermAndConditionsBiometrics: true, codeEntry },
    ['Login'],
    { name: 'IngresarCodigoConfirmacion', params: codeEntry },
  ],
])('the back button closes the terms that were opened from %s', (_from, params, beneath, next) => {
  GlobalData.addStringConstants({
    URL_SERVICES_TERMINOS_CONDICIONES: 'https://insurer.example/terms',
    URL_TERMS_AND_CONDITIONS_BIOMETRICS: 'https://insurer.example/biometrics',
  });
  renderScreen('Terminos', Terminos, { params, beneath });
  // The rows with parameters all ask for the biometric terms, so the presence of `params` is
  // enough to pick the URL.
  expect(pageUrl()).toBe(`https://insurer.example/${params ? 'biometrics' : 'terms'}`);
  leave();
  // `next` overrides the undefined `params` only in the row with `codeEntry`.
  expect(routeInFront()).toEqual({ params: undefined, ...next });
});

test('if the parameter for the terms is empty, the URL from the build settings is used', () => {
  GlobalData.addStringConstants({ URL_TERMS_AND_CONDITIONS_BIOMETRICS: '' });
  renderScreen('Terminos', Terminos, { params: { isTermAndConditionsBiometrics: true } });
  expect(pageUrl()).toBe(settings.TERMS_AND_DATA_URL);
});

test.each([
  ['ios', ['Login'], 'Login'],
  ['android', [], 'Registro'],
] as const)('on %s, the back button of the data protection page leads back', (system, beneath, next) => {
  jest.replaceProperty(Platform, 'OS', system);
  setStringConstants({ URL_SERVICES_PROTECCION_DATOS: 'https://insurer.example/data' });
  renderScreen('ProteccionDatos', ProteccionDatos, { beneath: [...beneath] });
  expect(pageUrl()).toBe('https://insurer.example/data');
  leave();
  // On iOS the page is still in front right after the press, while on Android the navigation has
  // already happened.
  expect(routeInFront().name).toBe(system === 'ios' ? 'ProteccionDatos' : next);
  // Advancing by 400 ms is enough for the iOS delay to run out, so both systems now show `next`.
  act(() => jest.advanceTimersByTime(400));
  expect(routeInFront().name).toBe(next);
});
