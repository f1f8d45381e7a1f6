import { useEffect, useState, useSyncExternalStore } from 'react';
import { Platform } from 'react-native';

type Dialog = object;

/** Dialogs whose screen has a message for them. The last is open, and the others wait for it. */
const messages: Dialog[] = [];

/** The dialog that tells of its own accord that the network has gone. Any message goes before it. */
let notice: Dialog | undefined;

let open: Dialog | undefined;

/**
 * The dialog whose window is there. Until it has gone, iOS opens none, not even the same one again,
 * and in a browser the next one could not give the focus back to where it came from. Android does without.
 */
let present: Dialog | undefined;

const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function update() {
  const next = messages.at(-1) ?? notice;
  if (next !== open) open = present ? undefined : next;
  listeners.forEach((listener) => listener());
}

function closeNotice(dialog: Dialog) {
  if (notice === dialog) notice = undefined;
  update();
}

function windowHasGone(dialog: Dialog) {
  if (present === dialog) present = undefined;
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

  useEffect(() => () => windowHasGone(dialog), [dialog]);

  const shows = useSyncExternalStore(subscribe, () => {
    if (open !== dialog) return undefined;
    return messages.includes(dialog) ? 'message' : 'notice';
  });

  return {
    shows,
    closeNotice: () => closeNotice(dialog),
    onShow: () => {
      if (Platform.OS !== 'android') present = dialog;
    },
    onDismiss: () => windowHasGone(dialog),
  };
}
