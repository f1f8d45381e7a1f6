import { useEffect, useState, useSyncExternalStore } from 'react';

import { createEmitter } from '@/platform/emitter';

/** Dialogs that have a message from their screen. Only the last one is open, and the others wait. */
const messages = new Set<object>();

/** Dialogs that have noticed that the device is offline. The last one shows a notice, unless there is a message. */
const notices = new Set<object>();

const { subscribe, emit, register } = createEmitter();

function closeNotice() {
  notices.clear();
  emit();
}

/** `code` identifies the message that the screen wants to show in this dialog, if any. */
export function useDialog(code: string | undefined, isConnected: boolean) {
  const [dialog] = useState(() => ({}));

  useEffect(() => {
    if (code === undefined) return;
    notices.clear();
    return register(messages, dialog);
  }, [dialog, code]);

  useEffect(() => {
    // If this dialog is unmounted, for example because the drawer closes, the previous one shows the notice.
    if (!isConnected && messages.size === 0) return register(notices, dialog);
  }, [dialog, isConnected]);

  const shows = useSyncExternalStore(subscribe, () => {
    if (messages.size > 0) return [...messages].at(-1) === dialog ? 'message' : undefined;
    return [...notices].at(-1) === dialog ? 'notice' : undefined;
  });

  return { shows, closeNotice };
}
