import { createContext, use, useEffect, useState, useSyncExternalStore } from 'react';
import { Modal, Platform } from 'react-native';

import { createChanges } from '@/platform/changes';

import { DrawnWindow, type DrawnWindowProps } from './DrawnWindow';
import { shieldScreen, TouchShield } from './TouchShield';

/** Until a window that fades in can be read, in milliseconds. */
const OPENING = 300;

/** Has room for one window: over the screens, or over another window. */
const createPlace = () => ({ ...createChanges(), taken: new Set<object>() });

const PlaceContext = createContext(createPlace());

export interface ScreenWindowProps extends Omit<DrawnWindowProps, 'onShow' | 'onDismiss'> {
  /** What the window is about. With another text it opens anew, or keeps a tap that goes on from the new content. */
  topic?: string;
}

/**
 * A window over the screen. In a browser it waits until the one before it has gone, which could not give the focus back
 * to where it came from otherwise.
 */
export function ScreenWindow({ visible = true, topic = '', children, ...others }: ScreenWindowProps) {
  const place = use(PlaceContext);
  const [ownPlace] = useState(createPlace);
  const isTaken = useSyncExternalStore(place.subscribe, () => place.taken.size > 0);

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

  const [isShown, setShown] = useState(false);
  useEffect(() => (isShown ? place.join(place.taken, ownPlace) : undefined), [isShown, place, ownPlace]);

  const Window = Platform.OS === 'ios' ? DrawnWindow : Modal;
  return (
    <Window
      {...others}
      visible={isOpen}
      statusBarTranslucent
      navigationBarTranslucent
      onShow={() => setShown(Platform.OS === 'web')}
      onDismiss={() => setShown(false)}
    >
      <PlaceContext value={ownPlace}>{isOpen ? children : lastChildren}</PlaceContext>
      <TouchShield />
    </Window>
  );
}
