import { createContext, use, useEffect, useState, useSyncExternalStore } from 'react';
import { Modal, Platform } from 'react-native';

import { createEmitter } from '@/platform/emitter';

import { IosOverlayModal, type IosOverlayModalProps } from './IosOverlayModal';
import { blockTouches, TouchShield } from './TouchShield';

/** Until a window that fades in can be read, in milliseconds. */
const FADE_IN_MS = 300;

/** Has room for one window: over the screens, or over another window. */
const createModalSlot = () => ({ ...createEmitter(), taken: new Set<object>() });

const ModalSlotContext = createContext(createModalSlot());

export interface AppModalProps extends Omit<IosOverlayModalProps, 'onShow' | 'onDismiss'> {
  /** What the window is about. With another text it opens anew, or keeps a tap that goes on from the new content. */
  topic?: string;
}

/**
 * A window over the screen. In a browser it waits until the one before it has gone, which could not give the focus back
 * to where it came from otherwise.
 */
export function AppModal({ visible = true, topic = '', children, ...others }: AppModalProps) {
  const place = use(ModalSlotContext);
  const [ownPlace] = useState(createModalSlot);
  const isTaken = useSyncExternalStore(place.subscribe, () => place.taken.size > 0);

  const wanted = visible ? topic : undefined;
  const [opened, setOpened] = useState<string>();
  if (opened !== wanted && (wanted === undefined || !isTaken)) setOpened(wanted);
  const isOpen = opened !== undefined && opened === wanted;

  useEffect(() => {
    if (!isOpen) return;
    blockTouches(FADE_IN_MS);
    return () => blockTouches();
  }, [isOpen, opened]);

  // The window stays as it was while it closes.
  const [lastChildren, setLastChildren] = useState(children);
  if (isOpen && lastChildren !== children) setLastChildren(children);

  const [isShown, setShown] = useState(false);
  useEffect(() => (isShown ? place.join(place.taken, ownPlace) : undefined), [isShown, place, ownPlace]);

  const Window = Platform.OS === 'ios' ? IosOverlayModal : Modal;
  return (
    <Window
      {...others}
      visible={isOpen}
      statusBarTranslucent
      navigationBarTranslucent
      onShow={() => setShown(Platform.OS === 'web')}
      onDismiss={() => setShown(false)}
    >
      <ModalSlotContext value={ownPlace}>{isOpen ? children : lastChildren}</ModalSlotContext>
      <TouchShield />
    </Window>
  );
}
