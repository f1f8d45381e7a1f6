/**
 * Asks a question in a modal HTML dialog where a phone would show something of its own, and
 * resolves to the key of the chosen answer. An answer that a test has set on the window is
 * returned before any dialog is built. Otherwise a button or the Escape key leads to the same
 * closing step, which removes the key listener and the dialog before it resolves.
 */
declare global {
  interface Window {
    /** Answers by question name. Tests set them so that no dialog opens. */
    standInAnswers?: Record<string, string>;
  }
}

interface Question<Answer extends string> {
  name: string;
  title: string;
  text?: string;
  /**
   * Each pair holds the key that ask gives back and the label of its button. The first pair gets
   * the highlighted button.
   */
  answers: readonly (readonly [Answer, string])[];
  /** More answers, for outcomes that have no button in a phone's own dialog. */
  outcomes?: readonly (readonly [Answer, string])[];
  /**
   * The answer when the member presses Escape.
   */
  dismissed: Answer;
}

const css = `
dialog.stand-in { box-sizing: border-box; width: min(340px, calc(100% - 24px)); max-height: calc(100% - 24px);
  padding: 20px; border: 0; border-radius: 20px; font: 16px/1.4 system-ui, sans-serif; color: #212121; }
dialog.stand-in::backdrop { background: rgba(0, 0, 0, 0.6); }
.stand-in h2 { margin: 0 0 6px; font-size: 19px; }
.stand-in p { margin: 0 0 16px; }
.stand-in button { display: block; width: 100%; min-height: 44px; margin-top: 8px; padding: 8px 14px; border: 0;
  border-radius: 12px; font: inherit; color: #01569c; background: #e7f0f7; cursor: pointer; }
.stand-in > button:first-of-type { color: #fff; background: #01569c; }
.stand-in button:focus-visible { outline: 3px solid #0098da; outline-offset: 1px; }
.stand-in fieldset { margin: 18px 0 0; padding: 12px 0 0; border: 0; border-top: 1px solid #bdbdbd; }
.stand-in legend { padding: 0 8px 0 0; font-size: 14px; color: #4f4f4f; }
.stand-in fieldset button { min-height: 36px; margin-top: 4px; padding: 4px 14px; font-size: 14px; color: #393939;
  background: #f2f2f2; }`;

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: string, ...children: Node[]) {
  const node = document.createElement(tag);
  // Strings are appended as text nodes, so markup in a title or label is shown as it is and not
  // interpreted.
  node.append(text, ...children);
  return node;
}

/** Shows a dialog in place of one that a phone would show. */
export function ask<Answer extends string>(question: Question<Answer>): Promise<Answer> {
  const { name, title, text, answers, outcomes = [], dismissed } = question;
  const given = window.standInAnswers?.[name];
  // The key must be one that the question offers, because the cast doesn't check it. An empty one
  // counts as not set, and the dialog opens.
  if (given) return Promise.resolve(given as Answer);

  return new Promise((resolve) => {
    const button = ([answer, label]: readonly [Answer, string]) => {
      const node = element('button', label);
      node.onclick = () => close(answer);
      return node;
    };
    const heading = element('h2', title);
    const dialog = element('dialog', '', element('style', css), heading);
    if (text) dialog.append(element('p', text));
    dialog.append(...answers.map(button));
    if (outcomes.length > 0) {
      // Within the fieldset, these buttons are no direct children of the dialog, so the highlight
      // for the first button doesn't apply to them.
      dialog.append(element('fieldset', '', element('legend', 'Para probar otros casos'), ...outcomes.map(button)));
    }
    dialog.className = 'stand-in';
    dialog.ariaLabel = title;

    // The app's modals also close on this event, so it must not reach them.
    const onKeyUp = (event: KeyboardEvent) => {
      // Stops every key, not only Escape, for as long as the dialog is open.
      event.stopImmediatePropagation();
      if (event.key === 'Escape') close(dismissed);
    };
    const close = (answer: Answer) => {
      // The capture flag must match the one used when adding, or the listener would stay and
      // swallow the keys of the whole page.
      window.removeEventListener('keyup', onKeyUp, { capture: true });
      dialog.close();
      dialog.remove();
      resolve(answer);
    };
    // Capturing on the window comes before the listeners on the elements inside the page.
    window.addEventListener('keyup', onKeyUp, { capture: true });
    // The browser would close the dialog by itself on Escape, without an answer. It has to stay
    // open until the key is released, when onKeyUp closes it and resolves the promise.
    dialog.oncancel = (event) => event.preventDefault();

    document.body.append(dialog);
    // Throws if the dialog isn't in the document yet, so it has to come after the append.
    dialog.showModal();
  });
}
