/*
 * Renders `ModalGeneral` through closing, connection changes and open system screens, and checks
 * which title is visible and whether the button's action ran. `view` wraps each props object in a
 * `Message`, which acts as a screen that hides its message on `onClose`. `report` passes a
 * connection state to the callbacks collected by the mocked `onNetworkState`. After these steps,
 * `titles` reads the visible headings and `onPressBtn` counts the calls of the action.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Modal, Platform, Text, View } from 'react-native';

import { setStringFromAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';
import { setSystemScreenOpen } from '@/platform/systemScreen';

import { ModalGeneral, type ModalGeneralProps } from './ModalGeneral';

const OFFLINE = 'El dispositivo no tiene conexión a internet';
const ERROR = 'Error Interno';

/**
 * Filled by the mock in `beforeEach`. A callback leaves when its unsubscribe function is called.
 */
const listeners = new Set<Parameters<typeof network.onNetworkState>[0]>();
const report = (isConnected: boolean) =>
  act(() => listeners.forEach((listener) => listener({ type: 'wifi', isConnected, isInternetReachable: null, details: null })));

const onPressBtn = jest.fn();
const failure: ModalGeneralProps = { error: 'error_interno', modalVisible: true, onPressBtn };
/**
 * Without `modalVisible` there is no message, so this dialog can show nothing but the offline
 * notice.
 */
const hidden: ModalGeneralProps = { error: '', onPressBtn };

/** Hides a closed message until the screen passes new props. */
function Message({ props }: { props: ModalGeneralProps }) {
  // The closed props are compared by identity: the same `failure` object stays hidden, while a
  // copy such as `{ ...failure }` opens again.
  const [closed, setClosed] = useState<ModalGeneralProps>();
  return <ModalGeneral {...props} modalVisible={props.modalVisible && closed !== props} onClose={() => setClosed(props)} />;
}

/**
 * With the index as key, a shorter list unmounts the last dialogs and keeps the state of the
 * earlier ones.
 */
const view = (...messages: ModalGeneralProps[]) => (
  <View>
    {messages.map((props, index) => (
      <Message key={index} props={props} />
    ))}
  </View>
);

const titles = () => screen.queryAllByRole('heading').map((title) => title.props.children);

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(network, 'onNetworkState').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
});

test('the button closes the message and runs its action, but the back button only closes it', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { rerender } = render(view(failure));
  // `failure` has neither `onBack` nor `needsAnswer`, so going back only calls `onClose`.
  act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());
  expect([titles(), onPressBtn.mock.calls.length]).toEqual([[], 0]);

  rerender(view({ ...failure }));
  fireEvent.press(screen.getByRole('button', { name: 'CERRAR' }));
  expect([titles(), onPressBtn.mock.calls.length]).toEqual([[], 1]);
});

test("the screen's own content and buttons replace the default ones", () => {
  render(view({ ...failure, children: <Text>Llámanos</Text>, otherButtons: <Text>LLAMAR</Text> }));
  expect(titles()).toEqual([ERROR]);
  expect(screen.getByText('Llámanos')).toBeTruthy();
  expect(screen.queryByText(/presentando inconvenientes/)).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});

test('the text depends on whether the phone recognizes fingerprints or faces', async () => {
  await setStringFromAsyncStorage('is_biometry_touch', 'false');
  render(view({ ...failure, error: 'verify_identity' }));
  // The first render uses the fingerprint text, and the stored flag is read in an effect, so the
  // face text has to be awaited.
  expect(await screen.findByText(/Cualquier rostro/)).toBeTruthy();
});

describe('without a network', () => {
  test("a message with the screen's own text keeps its title", () => {
    render(view({ ...failure, children: <Text>Llámanos</Text> }));
    report(false);
    expect(titles()).toEqual([ERROR]);
  });

  test('only failure messages show the offline text', () => {
    render(view({ ...failure, error: 'cambio_contrasena_exitoso' }));
    report(false);
    expect(titles()).toEqual(['Cambio exitoso de contraseña']);
  });

  test('only one dialog shows the offline notice, another takes over if that one is unmounted, and the button only closes the notice', () => {
    const { rerender } = render(view(hidden, hidden));
    expect(titles()).toEqual([]);
    // Both dialogs register for the notice, and the last one registered shows it.
    report(false);
    expect(titles()).toEqual([OFFLINE]);
    rerender(view(hidden));
    expect(titles()).toEqual([OFFLINE]);
    fireEvent.press(screen.getByRole('button', { name: 'CERRAR' }));
    expect([titles(), onPressBtn.mock.calls.length]).toEqual([[], 0]);
  });

  test('the notice closes when the network is back', () => {
    render(view(hidden));
    report(false);
    report(true);
    expect(titles()).toEqual([]);
  });

  test('the notice waits while a document is open', () => {
    render(view(hidden));
    // The dialog registers for the notice even while it has to wait, so closing the document is
    // enough to show it, without another report.
    act(() => setSystemScreenOpen(true));
    report(false);
    expect(titles()).toEqual([]);
    act(() => setSystemScreenOpen(false));
    expect(titles()).toEqual([OFFLINE]);
  });

  test('a message from the screen replaces the notice, and its button runs its action', () => {
    const { rerender } = render(view(hidden, hidden));
    report(false);
    rerender(view(failure, hidden));
    // The notice and an offline failure have the same title. The action's single call below shows
    // that the message was open, since the notice has no action.
    expect(titles()).toEqual([OFFLINE]);
    fireEvent.press(screen.getByRole('button', { name: 'CERRAR' }));
    expect([titles(), onPressBtn.mock.calls.length]).toEqual([[], 1]);
  });

  test('a failure message keeps the offline text when the network is back, but the next one does not show it', () => {
    const { rerender } = render(view(hidden));
    report(false);
    rerender(view(failure));
    report(true);
    expect(titles()).toEqual([OFFLINE]);
    // Hiding the message resets `hasFailedOffline`, so the next failure, shown online, gets its
    // own title.
    rerender(view(hidden));
    rerender(view({ ...failure }));
    expect(titles()).toEqual([ERROR]);
  });
});
