import { useState } from 'react';

import { isOnline } from '@/platform/network';

import type { ModalGeneralProps } from '../message';
import { useTimers } from '../ui';

type Code = ModalGeneralProps['error'];

type Details = Omit<ModalGeneralProps, 'error' | 'onPressBtn' | 'onClose' | 'modalVisible'>;

const NO_MESSAGE: ModalGeneralProps = { error: '' };

export function useMessage() {
  const [current, setCurrent] = useState(NO_MESSAGE);
  const { delayOnIos } = useTimers();

  const hideMessage = () => setCurrent(NO_MESSAGE);

  const showMessage = (error: Code, onPressBtn?: () => void, details?: Details) =>
    setCurrent({ error, onPressBtn, ...details });

  /** For messages after which the screen can't continue. */
  const showMessageAndLeave = (error: Code, leave: () => void, details?: Details) =>
    showMessage(error, () => delayOnIos(leave), { needsAnswer: true, ...details });

  /** Returns false and shows a message if the device is offline. */
  const requireNetwork = async (leave?: () => void) => {
    const hasNetwork = await isOnline();
    if (!hasNetwork && leave) showMessageAndLeave('no_internet_connection', leave);
    else if (!hasNetwork) showMessage('no_internet_connection');
    // If a screen loads again by itself when it is back online, the offline message is still open.
    else setCurrent((shown) => (shown.error === 'no_internet_connection' ? NO_MESSAGE : shown));
    return hasNetwork;
  };

  const message: ModalGeneralProps = { ...current, modalVisible: current !== NO_MESSAGE, onClose: hideMessage };
  return { message, showMessage, showMessageAndLeave, hideMessage, requireNetwork };
}
