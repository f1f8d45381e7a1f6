import { useState } from 'react';

import { isOnline } from '@/platform/network';

import type { ModalGeneralProps } from '../message';
import { useTimers } from '../ui';

type Code = ModalGeneralProps['error'];

/** What a message can have besides its code and its button's action. */
type Details = Omit<ModalGeneralProps, 'error' | 'onPressBtn' | 'onClose' | 'modalVisible'>;

const NONE: ModalGeneralProps = { error: '' };

/** The message over a screen: `<ModalGeneral {...message} />`, or the `message` of its frame. */
export function useMessage() {
  const [current, setCurrent] = useState(NONE);
  const { delayOnIos } = useTimers();

  const hideMessage = () => setCurrent(NONE);

  /** The button closes the message and then does what is given here. */
  const showMessage = (error: Code, onPressBtn?: () => void, details?: Details) =>
    setCurrent({ error, onPressBtn, ...details });

  /** For a message whose only way on is out: its button leads there, and so does the device's back button. */
  const showMessageAndLeave = (error: Code, leave: () => void, details?: Details) =>
    showMessage(error, () => delayOnIos(leave), { needsAnswer: true, ...details });

  /** To be asked before a call. Without a network it answers false, and the message says why: to stay, or to leave. */
  const requireNetwork = async (leave?: () => void) => {
    const hasOne = await isOnline();
    if (!hasOne && leave) showMessageAndLeave('no_internet_connection', leave);
    else if (!hasOne) showMessage('no_internet_connection');
    // A screen that fills by itself now still says that there was none.
    else setCurrent((shown) => (shown.error === 'no_internet_connection' ? NONE : shown));
    return hasOne;
  };

  const message: ModalGeneralProps = { ...current, modalVisible: current !== NONE, onClose: hideMessage };
  return { message, showMessage, showMessageAndLeave, hideMessage, requireNetwork };
}
