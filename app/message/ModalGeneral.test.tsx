import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Modal, Platform, Text, View } from 'react-native';

import { setStringFromAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';
import { setSystemScreenOpen } from '@/platform/systemScreen';

import { ModalGeneral, type ModalGeneralProps } from './ModalGeneral';

const OFFLINE = 'El dispositivo no tiene conexión a internet';
const ERROR = 'Error Interno';

const listeners = new Set<Parameters<typeof network.onNetworkState>[0]>();
const report = (isConnected: boolean) =>
  act(() => listeners.forEach((hear) => hear({ type: 'wifi', isConnected, isInternetReachable: null, details: null })));

const onPressBtn = jest.fn();
const failure: ModalGeneralProps = { error: 'error_interno', modalVisible: true, onPressBtn };
const hidden: ModalGeneralProps = { error: '', onPressBtn };

/** Takes away what was closed, and is drawn anew with each change of its screen. */
function Message({ props }: { props: ModalGeneralProps }) {
  const [closed, setClosed] = useState<ModalGeneralProps>();
  return <ModalGeneral {...props} modalVisible={props.modalVisible && closed !== props} onClose={() => setClosed(props)} />;
}

/** A screen with several messages, each with its own properties. */
const view = (...messages: ModalGeneralProps[]) => (
  <View>
    {messages.map((props, index) => (
      <Message key={index} props={props} />
    ))}
  </View>
);

/** The titles of what is open. */
const titles = () => screen.queryAllByRole('heading').map((title) => title.props.children);

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(network, 'onNetworkState').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
});

test('the button acts and closes, the back button only closes, and the screen can show the message again', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { rerender } = render(view(failure));
  act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());
  expect([titles(), onPressBtn.mock.calls.length]).toEqual([[], 0]);

  rerender(view({ ...failure }));
  fireEvent.press(screen.getByRole('button', { name: 'CERRAR' }));
  expect([titles(), onPressBtn.mock.calls.length]).toEqual([[], 1]);
});

test("a screen's own content and buttons take the place of the code's", () => {
  render(view({ ...failure, children: <Text>Llámanos</Text>, otherButtons: <Text>LLAMAR</Text> }));
  expect(titles()).toEqual([ERROR]);
  expect(screen.getByText('Llámanos')).toBeTruthy();
  expect(screen.queryByText(/presentando inconvenientes/)).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});

test('the stored reader of the phone chooses the words', async () => {
  await setStringFromAsyncStorage('is_biometry_touch', 'false');
  render(view({ ...failure, error: 'verify_identity' }));
  expect(await screen.findByText(/Cualquier rostro/)).toBeTruthy();
});

describe('without a network', () => {
  test("a text of the screen's own keeps its heading", () => {
    render(view({ ...failure, children: <Text>Llámanos</Text> }));
    report(false);
    expect(titles()).toEqual([ERROR]);
  });

  test('only a failure is put down to that', () => {
    render(view({ ...failure, error: 'cambio_contrasena_exitoso' }));
    report(false);
    expect(titles()).toEqual(['Cambio exitoso de contraseña']);
  });

  test('one of several dialogs tells, or else the next one, and its button only closes it', () => {
    const { rerender } = render(view(hidden, hidden));
    expect(titles()).toEqual([]);
    report(false);
    expect(titles()).toEqual([OFFLINE]);
    rerender(view(hidden));
    expect(titles()).toEqual([OFFLINE]);
    fireEvent.press(screen.getByRole('button', { name: 'CERRAR' }));
    expect([titles(), onPressBtn.mock.calls.length]).toEqual([[], 0]);
  });

  test('the dialog closes itself when the network is back', () => {
    render(view(hidden));
    report(false);
    report(true);
    expect(titles()).toEqual([]);
  });

  test('who shows a document hears of it later', () => {
    render(view(hidden));
    act(() => setSystemScreenOpen(true));
    report(false);
    expect(titles()).toEqual([]);
    act(() => setSystemScreenOpen(false));
    expect(titles()).toEqual([OFFLINE]);
  });

  test("a screen's message takes its place, with the button's own action", () => {
    const { rerender } = render(view(hidden, hidden));
    report(false);
    rerender(view(failure, hidden));
    expect(titles()).toEqual([OFFLINE]);
    fireEvent.press(screen.getByRole('button', { name: 'CERRAR' }));
    expect([titles(), onPressBtn.mock.calls.length]).toEqual([[], 1]);
  });

  test('a failure keeps its reason when the network is back, and the next one has its own', () => {
    const { rerender } = render(view(hidden));
    report(false);
    rerender(view(failure));
    report(true);
    expect(titles()).toEqual([OFFLINE]);
    rerender(view(hidden));
    rerender(view({ ...failure }));
    expect(titles()).toEqual([ERROR]);
  });
});
