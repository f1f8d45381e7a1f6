import { useEffect, useState, useSyncExternalStore } from 'react';

import { createEmitter } from '@/platform/emitter';

/** Dialogs whose screen has a message for them. The last is open, and the others wait for it. */
const messages = new Set<object>();

/** Dialogs that know of themselves that the network has gone. The last one tells it, and any message goes before. */
const notices = new Set<object>();

const { subscribe, announce, join } = createEmitter();

function closeNotice() {
  notices.clear();
  announce();
}

/**
 * Keeps one dialog open at a time, however many a screen holds.
 * `code` is the one of the message that the screen has for this dialog, if any.
 */
export function useDialog(code: string | undefined, isConnected: boolean) {
  const [dialog] = useState(() => ({}));

  useEffect(() => {
    if (code === undefined) return;
    notices.clear();
    return join(messages, dialog);
  }, [dialog, code]);

  useEffect(() => {
    // Unread, as when the drawer closes around it, the notice is left to the screen beneath.
    if (!isConnected && messages.size === 0) return join(notices, dialog);
  }, [dialog, isConnected]);

  const shows = useSyncExternalStore(subscribe, () => {
    if (messages.size > 0) return [...messages].at(-1) === dialog ? 'message' : undefined;
    return [...notices].at(-1) === dialog ? 'notice' : undefined;
  });

  return { shows, closeNotice };
}
