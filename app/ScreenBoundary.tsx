import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Component, type PropsWithChildren } from 'react';

import { ModalGeneral } from './message';
import type { Navigation } from './routes';
import { useBackButton, useMessage, useOnMount } from './screen';
import { BackgroundDenegado } from './ui';

/** Keeps a screen that throws while it is drawn from taking the whole app down. */
export class ScreenBoundary extends Component<PropsWithChildren> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  render() {
    return this.state.hasFailed ? <FailedScreen /> : this.props.children;
  }
}

/** The start screen knows whether the session goes on. */
function FailedScreen() {
  const navigation = useNavigation<Navigation>();
  const isInFront = useIsFocused();
  const { message, showMessageAndLeave } = useMessage();
  const startAnew = () => navigation.replace('OnBoarding');
  useBackButton(startAnew);
  useOnMount(() => showMessageAndLeave('error_interno', startAnew));
  return (
    <>
      <BackgroundDenegado />
      <ModalGeneral {...message} modalVisible={isInFront && message.modalVisible} />
    </>
  );
}
