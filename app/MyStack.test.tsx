/*
 * Drives `MyStack` under fake timers through navigation, idle time, the back button and a failing
 * screen, and compares the resulting route stack. Two mocks replace the hidden pages and the
 * screens, so routes change without any real content. Many tests start with `open`, which sets the
 * stack, go on with `wait` or a back press, and end in `expectLogin`, which also checks the stored
 * time.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { generateJWE } from '@/core/relay';
import { deleteTokenAndExitApp, getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/store';

import { MyStack } from './MyStack';
import { ObserverRoute } from './observers';
import { enterHome, getRouteStack, navigationRef, PublicRoutes, type RouteName, unlockSession } from './routes';
import { advanceTimers, press, pressBack, routeInFront } from './screen/renderScreen';

/**
 * The prefix "mock" is required: Jest lifts `jest.mock` above the other statements and lets its
 * factory use only outer variables named this way.
 */
const mockPages: string[] = [];
jest.mock('@/platform/hiddenPage', () => ({
  HiddenPage: ({ html }: { html: string }) => void mockPages.push(html),
}));

jest.mock('./routes/RouteTable', () => {
  const { routeNames } = jest.requireActual('./routes/routeNames');
  const Failing = () => {
    throw new Error();
  };
  // Each entry is a function that returns a component, because `MyStack` passes it as
  // `getComponent`. "InfoAPP" throws as soon as it renders, which exercises `ScreenBoundary`.
  const screens = routeNames.map((name: string) => [name, () => (name === 'InfoAPP' ? Failing : () => null)]);
  return { RouteTable: Object.fromEntries(screens) };
});

/**
 * Has to match `IDLE_LIMIT_MS` in `MyStack.tsx`, since the tests check the last millisecond before
 * the limit.
 */
const FIVE_MINUTES_MS = 300000;
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/**
 * The last name becomes the route in front. The stack is reset after rendering because
 * `navigationRef` needs a mounted container.
 */
function open(...names: RouteName[]) {
  unlockSession();
  render(<MyStack />);
  act(() => navigationRef.resetRoot({ routes: names.map((name) => ({ name })) }));
}

async function expectLogin(params?: object) {
  expect([routeInFront(), getRouteStack()]).toEqual([{ name: 'Login', params }, ['Login']]);
  // If this time were still stored, a restart would resume the session.
  expect(await getValueFromAsyncStorage('lastTime')).toBeNull();
}

beforeEach(async () => {
  jest.useFakeTimers();
  // Gives `expectLogin` something to find missing: without a stored time, its null check would
  // pass even if nothing had been deleted.
  await setValueFromAsyncStorage('lastTime', 'now');
});

test('the app starts with "OnBoarding", and its eight encryption workers alternate between two CDNs', async () => {
  render(<MyStack />);
  expect(getRouteStack()).toEqual(['OnBoarding']);
  expect(mockPages).toEqual([]);
  for (let request = 1; request <= 8; request++) {
    // The request itself is irrelevant here, so its rejection is swallowed. Each one should bring
    // up one more page.
    generateJWE({ url: '', method: 'GET' }).catch(() => {});
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
  expect(mockPages.map((html) => (html.includes('cloudflare') ? 'C' : 'J')).join('')).toBe('CJCJCJCJ');
});

describe('a private route', () => {
  test('is replaced by "Login" after five minutes without activity', async () => {
    open('Home', 'MiCarne');
    expect(ObserverRoute.route).toBe('Home');
    // At 299,999 ms the route must still be there, and the next millisecond completes the 300,000.
    wait(FIVE_MINUTES_MS - 1);
    expect(routeInFront().name).toBe('MiCarne');
    wait(1);
    await expectLogin({ showMessage: true });
    expect(ObserverRoute.route).toBe('Login');
  });

  test('stays while a screen reader presses buttons, which causes no touch events', () => {
    open('Home');
    wait(FIVE_MINUTES_MS - 1);
    // The two waits add up to 599,998 ms, so the route survives only if this event restarts the
    // idle time.
    fireEvent(screen.root, 'clickCapture');
    wait(FIVE_MINUTES_MS - 1);
    expect(routeInFront().name).toBe('Home');
  });

  test('is replaced by "Login" when the session ends', async () => {
    open('Home');
    await act(deleteTokenAndExitApp);
    await expectLogin({ showMessage: true });
  });

  test('is replaced by "Login", without a message, if the screen does not handle the back button', async () => {
    open('Home', 'MiCarne');
    pressBack();
    await expectLogin();
  });
});

test.each(PublicRoutes)('on the public route %s, neither idle time nor the back button has an effect', (name) => {
  open('Login', name as RouteName);
  const routes = getRouteStack();
  wait(FIVE_MINUTES_MS);
  pressBack();
  expect(getRouteStack()).toEqual(routes);
});

// The limit passes without a visible change while a public route is in front, and takes effect on
// the next attempt to reach a private one.
test.each<[string, RouteName[], () => void]>([
  ['going back from the terms', ['DispositivosSeguros', 'Terminos'], () => navigationRef.goBack()],
  ['leaving the usage guide', ['OnBoarding'], () => navigationRef.dispatch(StackActions.replace('Ayuda'))],
  ['completing a sign-in that began earlier', ['Login', 'Terminos'], enterHome],
])('after five minutes without activity on a public route, %s opens "Login"', async (_case, routes, leave) => {
  open(...routes);
  wait(FIVE_MINUTES_MS);
  expect(getRouteStack()).toEqual(routes);
  act(leave);
  await expectLogin({ showMessage: true });
});

test.each([
  ['the button of its message', () => press('CERRAR')],
  ['the back button', pressBack],
])('after a screen has thrown an error, %s opens "OnBoarding" and keeps the session', async (_case, leave) => {
  // React reports caught render errors through `console.error`, which would clutter the test
  // output.
  const report = jest.spyOn(console, 'error').mockImplementation();
  open('Home', 'InfoAPP');
  await leave();
  await advanceTimers(400);
  expect(getRouteStack()).toEqual(['OnBoarding']);
  report.mockRestore();
});

test('the app can be mounted again before the old instance is unmounted', () => {
  const old = render(<MyStack />);
  open('Home');
  // The old instance cleans up after the new one is set up. The idle limit must still reach the
  // new navigator through the shared reference.
  old.unmount();
  wait(FIVE_MINUTES_MS);
  expect(getRouteStack()).toEqual(['Login']);
});

test('a route that replaces another one is the only route in the stack', () => {
  open('AsociadosMiCarne', 'MiCarne');
  // An ordinary stack router would keep "AsociadosMiCarne" below the new route.
  act(() => navigationRef.dispatch(StackActions.replace('Home')));
  expect(getRouteStack()).toEqual(['Home']);
});

test('after a sign-in "Home" is the only route', () => {
  open('Login', 'Terminos');
  const params = { activeBiometrics: false, passwordEncrypted: '' };
  act(() => enterHome(params));
  expect([routeInFront(), getRouteStack()]).toEqual([{ name: 'Home', params }, ['Home']]);
});
