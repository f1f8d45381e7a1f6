import { createContext, use, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';

import { createChanges } from '@/platform/changes';

import { takesTimeToOpen } from './takesTimeToOpen';
import { shieldScreen, TouchShield } from './TouchShield';

/** Longer than iOS takes to close a window, in milliseconds. */
const CLOSING = 500;

/** Between two tries to open a window, in milliseconds. A slow phone can take a second to open one. */
const PATIENCE = 3000;

/** Within which iOS opens a window that it does not leave out, in milliseconds. */
const LONGEST_OPENING = 1500;

/** Until a window that fades in can be read, in milliseconds. */
const OPENING = 300;

/** An iPad can be held either way up. Left to itself, a window over the screen would stand on its head then. */
const orientations: ModalProps['supportedOrientations'] =
  Platform.OS === 'ios' && Platform.isPad ? ['portrait', 'portrait-upside-down'] : undefined;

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

let openingUntil = 0;

/** Whether iOS is opening a window. */
export const isWindowOpening = () => performance.now() < openingUntil;

const screens = new WindowPlace();
const PlaceContext = createContext(screens);

export interface ScreenWindowProps extends Omit<ModalProps, 'onDismiss'> {
  /** What the window is about. With another text it closes, and opens anew for the new content. */
  topic?: string;
}

/**
 * A window over the screen, which waits until the one before it has gone. Until then iOS opens none, not even the same
 * one again, and in a browser the next one could not give the focus back to where it came from. Android does without.
 */
export function ScreenWindow({
  visible = true,
  topic = '',
  animationType,
  onShow,
  children,
  ...others
}: ScreenWindowProps) {
  const place = use(PlaceContext);
  const [ownPlace] = useState(() => new WindowPlace());
  const isTaken = useSyncExternalStore(place.subscribe, place.isTaken);

  const wanted = visible ? topic : undefined;
  const [opened, setOpened] = useState<string>();
  const [isShown, setShown] = useState(false);
  // Closed before it has opened, a window would stay on iOS, unseen, and take all touches. It can get another text.
  const isOpening = takesTimeToOpen() && opened !== undefined && !isShown;
  const mayChange = wanted === undefined ? !isOpening : isOpening || !isTaken;
  if (opened !== wanted && mayChange) setOpened(wanted);
  const isOpen = opened !== undefined && opened === wanted;

  useEffect(() => {
    if (!isOpen) return;
    shieldScreen(OPENING);
    return () => shieldScreen();
  }, [isOpen, opened]);

  const forget = () => {
    setShown(false);
    setOpened(undefined);
    place.leave(ownPlace);
  };

  // iOS leaves a window out that comes while a document or a picker of its own is open, and does not make up for it.
  const [attempt, setAttempt] = useState(0);
  const tryAgain = useEffectEvent(() => {
    if (!isOpen) return forget();
    // Its screen may lie beneath another one, whose windows are not to wait for it.
    place.leave(ownPlace);
    setAttempt((last) => last + 1);
  });
  useEffect(() => {
    if (!isOpening) return;
    place.take(ownPlace);
    openingUntil = performance.now() + LONGEST_OPENING;
    const timer = setInterval(tryAgain, PATIENCE);
    return () => {
      openingUntil = 0;
      clearInterval(timer);
    };
  }, [isOpening, attempt, place, ownPlace]);

  // Where two windows go together, iOS would leave the lower one behind, empty and over everything, while the upper one
  // is still moving out. So a window over another goes at once.
  const goesAtOnce = Platform.OS === 'ios' && place !== screens && isShown;

  // The window stays as it was while it closes.
  const [lastChildren, setLastChildren] = useState(children);
  if (isOpen && lastChildren !== children) setLastChildren(children);

  useEffect(
    () => () => {
      const leave = () => place.leave(ownPlace);
      // iOS does not tell when a window that was taken away has gone.
      if (Platform.OS === 'ios' && place.isTaken()) setTimeout(leave, CLOSING);
      else leave();
    },
    [place, ownPlace],
  );

  return (
    <Modal
      key={attempt}
      visible={isOpen || isOpening}
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={orientations}
      animationType={goesAtOnce ? 'none' : animationType}
      {...others}
      onShow={(event) => {
        setShown(true);
        if (Platform.OS !== 'android') place.take(ownPlace);
        onShow?.(event);
      }}
      onDismiss={forget}
    >
      <PlaceContext value={ownPlace}>{isOpen ? children : !isOpening && lastChildren}</PlaceContext>
      <TouchShield />
    </Modal>
  );
}
