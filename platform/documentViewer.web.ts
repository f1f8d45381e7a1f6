/*
 * Shows a document in a new tab or, if the browser refuses to open one, in a frame that fills the
 * page.
 */
import { onBackButton } from './backButton';

const styles = {
  dialog: `box-sizing: border-box; width: 100%; height: 100%; max-width: none; max-height: none;
    padding: 0; border: 0; display: flex; flex-direction: column`,
  button: 'align-self: flex-end; padding: 16px; border: 0; background: none; font: bold 16px sans-serif',
  frame: 'flex: 1; border: 0',
};

function showInFrame(url: string): void {
  const dialog = document.createElement('dialog');
  const button = document.createElement('button');
  const frame = document.createElement('iframe');
  dialog.style.cssText = styles.dialog;
  button.style.cssText = styles.button;
  frame.style.cssText = styles.frame;
  dialog.ariaLabel = frame.title = 'Documento';
  button.textContent = 'Cerrar';
  button.onclick = () => dialog.close();
  frame.src = url;

  const stop = onBackButton(() => {
    dialog.close();
    return true;
  });
  // The button and "back" both end here through `close()`, so the clean-up stands in one place.
  // Without `stop`, the removed dialog would keep catching "back". The URL can't be used again
  // afterwards.
  dialog.onclose = () => {
    stop();
    dialog.remove();
    URL.revokeObjectURL(url);
  };
  dialog.append(button, frame);
  document.body.append(dialog);
  dialog.showModal();
}

export async function viewDocument(url: string): Promise<void> {
  if (!window.open(url, '_blank')) showInFrame(url);
}
