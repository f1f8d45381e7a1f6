import { onBackButton } from './backButton';

const styles = {
  dialog: `box-sizing: border-box; width: 100%; height: 100%; max-width: none; max-height: none;
    padding: 0; border: 0; display: flex; flex-direction: column`,
  button: 'align-self: flex-end; padding: 16px; border: 0; background: none; font: bold 16px sans-serif',
  frame: 'flex: 1; border: 0',
};

/** Over the page, until the button, Escape or the browser's back button closes it. */
function showInFrame(address: string): void {
  const dialog = document.createElement('dialog');
  const button = document.createElement('button');
  const frame = document.createElement('iframe');
  dialog.style.cssText = styles.dialog;
  button.style.cssText = styles.button;
  frame.style.cssText = styles.frame;
  dialog.ariaLabel = frame.title = 'Documento';
  button.textContent = 'Cerrar';
  button.onclick = () => dialog.close();
  frame.src = address;

  const stop = onBackButton(() => {
    dialog.close();
    return true;
  });
  dialog.onclose = () => {
    stop();
    dialog.remove();
    URL.revokeObjectURL(address);
  };
  dialog.append(button, frame);
  document.body.append(dialog);
  dialog.showModal();
}

/** Shows a document in a tab of its own, or in a frame when the browser refuses a tab. */
export async function viewDocument(address: string): Promise<void> {
  if (!window.open(address, '_blank')) showInFrame(address);
}
