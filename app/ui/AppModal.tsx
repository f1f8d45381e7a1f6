import { createContext, use, useEffect, useState, useSyncExternalStore } from 'react';
import { Modal, Platform } from 'react-native';

import { createEmitter } from '@/platform/emitter';

import { IosOverlayModal, type IosOverlayModalProps } from './IosOverlayModal';
import { blockTouches, TouchShield } from './TouchShield';

const FADE_IN_MS = 300;

/** In a browser, a slot has room for one open modal. Each modal has a slot of its own for modals inside it. */
const createModalSlot = () => ({ ...createEmitter(), taken: new Set<object>() });

const ModalSlotContext = createContext(createModalSlot());

export interface AppModalProps extends Omit<IosOverlayModalProps, 'onShow' | 'onDismiss'> {
  /** Identifies the content. If it changes, browsers reopen the modal, and phones ignore touches for a moment. */
  topic?: string;
}

/** In browsers, a modal waits until the previous one has closed and returned the focus. */
export function AppModal({ visible = true, topic = '', children, ...others }: AppModalProps) {
  const parentSlot = use(ModalSlotContext);
  const [ownSlot] = useState(createModalSlot);
  const isTaken = useSyncExternalStore(parentSlot.subscribe, () => parentSlot.taken.size > 0);

  const wantedTopic = visible ? topic : undefined;
  const [openedTopic, setOpenedTopic] = useState<string>();
  if (openedTopic !== wantedTopic && (wantedTopic === undefined || !isTaken)) setOpenedTopic(wantedTopic);
  const isOpen = openedTopic !== undefined && openedTopic === wantedTopic;

  useEffect(() => {
    if (!isOpen) return;
    blockTouches(FADE_IN_MS);
    return () => blockTouches();
  }, [isOpen, openedTopic]);

  // While the modal closes, it keeps its last content.
  const [lastChildren, setLastChildren] = useState(children);
  if (isOpen && lastChildren !== children) setLastChildren(children);

  const [isShown, setShown] = useState(false);
  useEffect(
    () => (isShown ? parentSlot.register(parentSlot.taken, ownSlot) : undefined),
    [isShown, parentSlot, ownSlot],
  );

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
      <ModalSlotContext value={ownSlot}>{isOpen ? children : lastChildren}</ModalSlotContext>
      <TouchShield />
    </Window>
  );
}
