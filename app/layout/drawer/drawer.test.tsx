import { act, fireEvent, screen } from '@testing-library/react-native';
import { Animated, Text } from 'react-native';

import * as network from '@/platform/network';

import { ObserverMenu } from '../../observers';
import { onAction, type ScreenProps } from '../../routes';
import { advanceTimers, press, renderScreen, routeInFront } from '../../screen/renderScreen';
import { Container } from './Container';

let mockIsReduced = true;
jest.mock('../../ui/useReducedMotion', () => ({ useReducedMotion: () => mockIsReduced }));

const draw = jest.fn();
const Content = () => {
  draw();
  return <Text>content</Text>;
};
const Screen = ({ navigation }: ScreenProps<'MisDatos'>) => (
  <Container navigation={navigation}>
    <Content />
  </Container>
);

const drawer = () => screen.queryByText('Oficina Virtual');

async function openDrawer() {
  renderScreen('MisDatos', Screen);
  draw.mockClear();
  await act(async () => ObserverMenu.setOpenMenu());
  expect(drawer()).toBeTruthy();
}

beforeEach(() => void jest.useFakeTimers());

afterEach(() => {
  mockIsReduced = true;
  jest.restoreAllMocks();
});

describe('closing', () => {
  test.each([
    ['the strip beside it', () => press('Cerrar menú')],
    ['the back button', async () => fireEvent(drawer()!, 'requestClose')],
  ])('%s', async (_case, close) => {
    await openDrawer();
    await close();
    await advanceTimers(100);
    expect([drawer(), routeInFront().name]).toEqual([null, 'MisDatos']);
  });

  test('although its movement is cut off, and without drawing the screen again', async () => {
    mockIsReduced = false;
    const cutOff = { start: jest.fn(), stop: jest.fn() };
    jest.spyOn(Animated, 'timing').mockReturnValue(cutOff as unknown as Animated.CompositeAnimation);
    await openDrawer();
    await press('Cerrar menú');
    expect(drawer()).toBeTruthy();
    await advanceTimers(100);
    expect(drawer()).toBeNull();
    expect(cutOff.start).toHaveBeenCalled();
    expect(draw).not.toHaveBeenCalled();
  });
});

test('a screen that leaves takes the drawer along', async () => {
  await openDrawer();
  act(() => onAction(false));
  expect([routeInFront().name, ObserverMenu.isOpen]).toEqual(['Login', false]);
});

test('an entry opens its screen, and the drawer goes with the one before', async () => {
  await openDrawer();
  await press('Certificados');
  expect([drawer(), routeInFront().name]).toEqual([null, 'InicioCertificados']);
});

test('without a network the entries tell so, and only the session can be ended', async () => {
  await openDrawer();
  jest.spyOn(network, 'isOnline').mockResolvedValue(false);
  await press('Certificados');
  await press('CERRAR');
  expect([Boolean(drawer()), routeInFront().name]).toEqual([true, 'MisDatos']);

  await press('Cerrar sesión');
  expect(routeInFront()).toEqual({ name: 'Login', params: undefined });
});
