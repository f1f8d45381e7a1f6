/*
 * Replaces a screen that throws while rendering with an error message, so that the rest of the
 * navigator keeps working. The failed state is never reset: leaving goes through `restart`, which
 * replaces the route and with it this boundary.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Component, type PropsWithChildren } from 'react';

import { ModalGeneral } from './message';
import type { Navigation } from './routes';
import { useBackButton, useMessage, useOnMount } from './screen';
import { BackgroundDenegado } from './ui';

export class ScreenBoundary extends Component<PropsWithChildren> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  render() {
    return this.state.hasFailed ? <FailedScreen /> : this.props.children;
  }
}

/** Restarts at "OnBoarding", which resumes the session if it is still valid. */
function FailedScreen() {
  const navigation = useNavigation<Navigation>();
  // A modal would also cover other routes, so the message shows only while this one has the focus.
  const isInFront = useIsFocused();
  const { message, showMessageAndLeave } = useMessage();
  const restart = () => navigation.replace('OnBoarding');
  useBackButton(restart);
  useOnMount(() => showMessageAndLeave('error_interno', restart));
  return (
    <>
      <BackgroundDenegado />
      <ModalGeneral {...message} modalVisible={isInFront && message.modalVisible} />
    </>
  );
}
