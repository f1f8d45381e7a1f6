/*
 * Tests the drawer through a real screen: how it closes, where its entries lead and what happens
 * offline. Each test opens it through ObserverMenu, acts like a member and then checks both the
 * drawer and the route in front. Fake timers stand in for the closing delay.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Animated, Text } from 'react-native';

import * as network from '@/platform/network';

import { ObserverMenu } from '../../observers';
import { onAction, type ScreenProps } from '../../routes';
import { advanceTimers, press, renderScreen, routeInFront } from '../../screen/renderScreen';
import { Container } from './Container';

/**
 * Jest moves jest.mock above the imports and only lets its factory use outside variables whose
 * names begin with "mock". The value is read at each call, so a test can change it.
 */
let mockIsReduced = true;
jest.mock('../../ui/useReducedMotion', () => ({ useReducedMotion: () => mockIsReduced }));

/**
 * Counts how often the screen's content renders. Container gets the content as children, so its
 * own state changes needn't render it again.
 */
const onRender = jest.fn();
const Content = () => {
  onRender();
  return <Text>content</Text>;
};
const Screen = ({ navigation }: ScreenProps<'MisDatos'>) => (
  <Container navigation={navigation}>
    <Content />
  </Container>
);

/**
 * This text is only in the drawer, so finding it means that the drawer is mounted.
 */
const drawer = () => screen.queryByText('Oficina Virtual');

async function openDrawer() {
  renderScreen('MisDatos', Screen);
  // Forgets the first render, so that only renders from the opening onwards count.
  onRender.mockClear();
  await act(async () => ObserverMenu.setOpenMenu());
  expect(drawer()).toBeTruthy();
}

// A hook may return only a promise or nothing, and void drops the object that useFakeTimers
// returns.
beforeEach(() => void jest.useFakeTimers());

afterEach(() => {
  mockIsReduced = true;
  jest.restoreAllMocks();
});

describe('the drawer closes', () => {
  test.each([
    ['after a press beside it', () => press('Cerrar menú')],
    ['with the back button', async () => fireEvent(drawer()!, 'requestClose')],
  ])('%s', async (_case, close) => {
    await openDrawer();
    await close();
    await advanceTimers(100);
    expect([drawer(), routeInFront().name]).toEqual([null, 'MisDatos']);
  });

  test('even if its animation is interrupted, and without rendering the screen again', async () => {
    mockIsReduced = false;
    const interrupted = { start: jest.fn(), stop: jest.fn() };
    // This animation never finishes, so only the timer can close the drawer.
    jest.spyOn(Animated, 'timing').mockReturnValue(interrupted as unknown as Animated.CompositeAnimation);
    await openDrawer();
    await press('Cerrar menú');
    // The drawer stays until the timer runs out after 100 ms, the duration of the slide back.
    expect(drawer()).toBeTruthy();
    await advanceTimers(100);
    expect(drawer()).toBeNull();
    expect(interrupted.start).toHaveBeenCalled();
    expect(onRender).not.toHaveBeenCalled();
  });
});

test('the drawer closes when its screen is removed', async () => {
  await openDrawer();
  act(() => onAction(false));
  expect([routeInFront().name, ObserverMenu.isOpen]).toEqual(['Login', false]);
});

test('an entry opens its screen and closes the drawer', async () => {
  await openDrawer();
  await press('Certificados');
  expect([drawer(), routeInFront().name]).toEqual([null, 'InicioCertificados']);
});

test('without a network, entries show a message, and the member can only sign out', async () => {
  await openDrawer();
  jest.spyOn(network, 'isOnline').mockResolvedValue(false);
  await press('Certificados');
  // Dismisses the message. The drawer is still open behind it, so the next press can sign out.
  await press('CERRAR');
  expect([Boolean(drawer()), routeInFront().name]).toEqual([true, 'MisDatos']);

  await press('Cerrar sesión');
  expect(routeInFront()).toEqual({ name: 'Login', params: undefined });
});
