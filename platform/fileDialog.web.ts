/**
 * Opens the browser's file dialog and resolves to the first chosen file, or undefined on cancel.
 */
export const openFileDialog = (accept = ''): Promise<File | undefined> =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
