import { useEffect, useState, useSyncExternalStore } from 'react';

import { createChanges } from '@/platform/changes';

type Dialog = object;

/** Dialogs whose screen has a message for them. The last is open, and the others wait for it. */
const messages: Dialog[] = [];

/** Dialogs that know of themselves that the network has gone. The last one tells it, and any message goes before. */
const notices = new Set<Dialog>();

const { subscribe, announce: update } = createChanges();

function closeNotice() {
  notices.clear();
  update();
}

/**
 * Keeps one dialog open at a time, however many a screen holds.
 * `code` is the one of the message that the screen has for this dialog, if any.
 */
export function useDialog(code: string | undefined, isConnected: boolean) {
  const [dialog] = useState<Dialog>(() => ({}));

  useEffect(() => {
    if (code === undefined) return;
    notices.clear();
    messages.push(dialog);
    update();
    return () => {
      messages.splice(messages.indexOf(dialog), 1);
      update();
    };
  }, [dialog, code]);

  useEffect(() => {
    if (isConnected) return;
    if (messages.length === 0) notices.add(dialog);
    update();
    return () => {
      // Unread, as when the drawer closes around it, it is left to the screen beneath.
      notices.delete(dialog);
      update();
    };
  }, [dialog, isConnected]);

  const shows = useSyncExternalStore(subscribe, () => {
    if (messages.length > 0) return messages.at(-1) === dialog ? 'message' : undefined;
    return [...notices].at(-1) === dialog ? 'notice' : undefined;
  });

  return { shows, closeNotice };
}
