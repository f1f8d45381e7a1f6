const css = `position: fixed; left: 50%; bottom: 80px; z-index: 100000; transform: translateX(-50%);
  box-sizing: border-box; width: max-content; max-width: calc(100% - 32px); padding: 12px 20px; border-radius: 24px;
  font: 14px/1.4 system-ui, sans-serif; white-space: pre-line; color: #fff; background: #393939;`;

export function longToast(text: string): void {
  const toast = document.createElement('div');
  toast.role = 'status';
  toast.style.cssText = css;
  document.body.append(toast);
  // The text is added last, because screen readers only announce changes in an element that already exists.
  toast.textContent = text;
  setTimeout(() => toast.remove(), 3500);
}
