import { createContext, use, useEffect, useState, useSyncExternalStore } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';

import { createChanges } from '@/platform/changes';

import { DrawnWindow } from './DrawnWindow';
import { shieldScreen, TouchShield } from './TouchShield';

/** Until a window that fades in can be read, in milliseconds. */
const OPENING = 300;

/** Has room for one window: over the screens, or over another window. */
class WindowPlace {
  private present?: object;
  private changes = createChanges();

  subscribe = this.changes.subscribe;

  isTaken = () => this.present !== undefined;

  take(window: object) {
    this.present = window;
    this.changes.announce();
  }

  leave(window: object) {
    if (this.present !== window) return;
    this.present = undefined;
    this.changes.announce();
  }
}

const PlaceContext = createContext(new WindowPlace());

export interface ScreenWindowProps extends Omit<ModalProps, 'onShow' | 'onDismiss' | 'onRequestClose'> {
  /** What the window is about. With another text it opens anew, or keeps a tap that goes on from the new content. */
  topic?: string;
  /** The member leaves by the back button, by Escape or by VoiceOver's gesture for that. */
  onRequestClose?: () => void;
}

/**
 * A window over the screen. In a browser it waits until the one before it has gone, which could not give the focus back
 * to where it came from otherwise.
 */
export function ScreenWindow({ visible = true, topic = '', children, ...others }: ScreenWindowProps) {
  const place = use(PlaceContext);
  const [ownPlace] = useState(() => new WindowPlace());
  const isTaken = useSyncExternalStore(place.subscribe, place.isTaken);

  const wanted = visible ? topic : undefined;
  const [opened, setOpened] = useState<string>();
  if (opened !== wanted && (wanted === undefined || !isTaken)) setOpened(wanted);
  const isOpen = opened !== undefined && opened === wanted;

  useEffect(() => {
    if (!isOpen) return;
    shieldScreen(OPENING);
    return () => shieldScreen();
  }, [isOpen, opened]);

  // The window stays as it was while it closes.
  const [lastChildren, setLastChildren] = useState(children);
  if (isOpen && lastChildren !== children) setLastChildren(children);

  useEffect(() => () => place.leave(ownPlace), [place, ownPlace]);

  const content = (
    <>
      <PlaceContext value={ownPlace}>{isOpen ? children : lastChildren}</PlaceContext>
      <TouchShield />
    </>
  );
  if (Platform.OS === 'ios') {
    return (
      <DrawnWindow {...others} visible={isOpen}>
        {content}
      </DrawnWindow>
    );
  }
  return (
    <Modal
      {...others}
      visible={isOpen}
      statusBarTranslucent
      navigationBarTranslucent
      onShow={() => Platform.OS === 'web' && place.take(ownPlace)}
      onDismiss={() => place.leave(ownPlace)}
    >
      {content}
    </Modal>
  );
}
