import { StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { generateJWE } from '@/core/relay';
import { deleteTokenAndExitApp, getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/store';

import { MyStack } from './MyStack';
import { ObserverRoute } from './observers';
import { enterHome, getRouteStack, navigationRef, PublicRoutes, type RouteName, unlock } from './routes';
import { advanceTimers, press, pressBack, routeInFront } from './screen/renderScreen';

const mockPages: string[] = [];
jest.mock('@/platform/hiddenPage', () => ({
  HiddenPage: ({ html }: { html: string }) => void mockPages.push(html),
}));

jest.mock('./routes/RouteTable', () => {
  const { routeNames } = jest.requireActual('./routes/routeNames');
  const Failing = () => {
    throw new Error();
  };
  const screens = routeNames.map((name: string) => [name, () => (name === 'InfoAPP' ? Failing : () => null)]);
  return { RouteTable: Object.fromEntries(screens) };
});

const FIVE_MINUTES = 300000;
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/** Opens the shell with these routes on top of each other, as after a sign-in. */
function open(...names: RouteName[]) {
  unlock();
  render(<MyStack />);
  act(() => navigationRef.resetRoot({ routes: names.map((name) => ({ name })) }));
}

async function expectLogin(params?: object) {
  expect([routeInFront(), getRouteStack()]).toEqual([{ name: 'Login', params }, ['Login']]);
  // A restart would go on with the session.
  expect(await getValueFromAsyncStorage('lastTime')).toBeNull();
}

beforeEach(async () => {
  jest.useFakeTimers();
  await setValueFromAsyncStorage('lastTime', 'now');
});

test('starts with the start screen and eight workers, which take their module from two places in turn', async () => {
  render(<MyStack />);
  expect(getRouteStack()).toEqual(['OnBoarding']);
  expect(mockPages).toEqual([]);
  for (let request = 1; request <= 8; request++) {
    generateJWE({ url: '', method: 'GET' }).catch(() => {});
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
  expect(mockPages.map((html) => (html.includes('cloudflare') ? 'C' : 'J')).join('')).toBe('CJCJCJCJ');
});

describe('a private route', () => {
  test('gives way to "Login" after five minutes without a touch', async () => {
    open('Home', 'MiCarne');
    expect(ObserverRoute.route).toBe('Home');
    wait(FIVE_MINUTES - 1);
    expect(routeInFront().name).toBe('MiCarne');
    wait(1);
    await expectLogin({ showMessage: true });
    expect(ObserverRoute.route).toBe('Login');
  });

  test('stays while somebody presses by a screen reader, which touches nothing', () => {
    open('Home');
    wait(FIVE_MINUTES - 1);
    fireEvent(screen.root, 'clickCapture');
    wait(FIVE_MINUTES - 1);
    expect(routeInFront().name).toBe('Home');
  });

  test('gives way to "Login" when the session is lost', async () => {
    open('Home');
    await act(deleteTokenAndExitApp);
    await expectLogin({ showMessage: true });
  });

  test('gives way to "Login", without a notice, when no screen takes the back button', async () => {
    open('Home', 'MiCarne');
    pressBack();
    await expectLogin();
  });
});

test.each(PublicRoutes)('on the public route %s neither time nor the back button does anything', (name) => {
  open('Login', name as RouteName);
  const routes = getRouteStack();
  wait(FIVE_MINUTES);
  pressBack();
  expect(getRouteStack()).toEqual(routes);
});

test.each<[string, RouteName[], () => void]>([
  ['back from the terms', ['DispositivosSeguros', 'Terminos'], () => navigationRef.goBack()],
  ['out of the usage guide', ['OnBoarding'], () => navigationRef.dispatch(StackActions.replace('Ayuda'))],
  ['with a sign-in from before', ['Login', 'Terminos'], enterHome],
])('after five minutes without a touch the way %s ends at "Login", too', async (_case, routes, leave) => {
  open(...routes);
  wait(FIVE_MINUTES);
  expect(getRouteStack()).toEqual(routes);
  act(leave);
  await expectLogin({ showMessage: true });
});

test.each([
  ['the button of its message', () => press('CERRAR')],
  ['the back button', pressBack],
])('from a screen that throws, %s leads to the start and not out of the session', async (_case, leave) => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  open('Home', 'InfoAPP');
  await leave();
  await advanceTimers(400);
  expect(getRouteStack()).toEqual(['OnBoarding']);
  report.mockRestore();
});

test('the screen of the app can be made anew before the old one ends', () => {
  const old = render(<MyStack />);
  open('Home');
  old.unmount();
  wait(FIVE_MINUTES);
  expect(getRouteStack()).toEqual(['Login']);
});

test('a route that replaces another leaves nothing beneath it', () => {
  open('AsociadosMiCarne', 'MiCarne');
  act(() => navigationRef.dispatch(StackActions.replace('Home')));
  expect(getRouteStack()).toEqual(['Home']);
});

test('after a sign-in "Home" is the only route', () => {
  open('Login', 'Terminos');
  const params = { activeBiometrics: false, passwordEncrypted: '' };
  act(() => enterHome(params));
  expect([routeInFront(), getRouteStack()]).toEqual([{ name: 'Home', params }, ['Home']]);
});
