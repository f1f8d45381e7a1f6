import { useEffect, useState, useSyncExternalStore } from 'react';

import { createChanges } from '@/platform/changes';

type Dialog = object;

/** Dialogs whose screen has a message for them. The last is open, and the others wait for it. */
const messages: Dialog[] = [];

/** The dialog that tells of its own accord that the network has gone. Any message goes before it. */
let notice: Dialog | undefined;

const { subscribe, announce: update } = createChanges();

function closeNotice(dialog: Dialog) {
  if (notice === dialog) notice = undefined;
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
    notice = undefined;
    messages.push(dialog);
    update();
    return () => {
      messages.splice(messages.indexOf(dialog), 1);
      update();
    };
  }, [dialog, code]);

  useEffect(() => {
    if (isConnected) return;
    // Of several dialogs the last one tells, which belongs to the screen in front.
    if (messages.length === 0) notice = dialog;
    update();
    return () => closeNotice(dialog);
  }, [dialog, isConnected]);

  const shows = useSyncExternalStore(subscribe, () => {
    if (messages.length > 0) return messages.at(-1) === dialog ? 'message' : undefined;
    return notice === dialog ? 'notice' : undefined;
  });

  return { shows, closeNotice: () => closeNotice(dialog) };
}
