import { useState } from 'react';

import { isOnline } from '@/platform/network';

import type { ModalGeneralProps } from '../message';

/** What a message can have besides its code and its button's action. */
type Details = Omit<ModalGeneralProps, 'error' | 'onPressBtn' | 'modalVisible'>;

const NONE: ModalGeneralProps = { error: '' };

/** The message over a screen: `<ModalGeneral {...message} />`. */
export function useMessage() {
  const [current, setCurrent] = useState(NONE);

  const hideMessage = () => setCurrent(NONE);

  /** The button closes the message and then does what is given here. */
  const showMessage = (error: string, onPressBtn?: () => void, details?: Details) =>
    setCurrent({ error, onPressBtn, ...details });

  /** To be asked before a call. Without a network it answers false, and the message says why. */
  const hasNetwork = async (onPressBtn?: () => void) => {
    const hasOne = await isOnline();
    if (!hasOne) showMessage('no_internet_connection', onPressBtn);
    return hasOne;
  };

  const message = {
    ...current,
    modalVisible: current.error !== '',
    onPressBtn: () => {
      hideMessage();
      current.onPressBtn?.();
    },
  };
  return { message, showMessage, hideMessage, hasNetwork };
}
