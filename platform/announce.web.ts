// Screen readers only announce changes in a live region that already exists.
const liveRegion = document.createElement('div');
liveRegion.ariaLive = 'polite';
liveRegion.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
document.body.append(liveRegion);

export function announce(text: string): void {
  liveRegion.textContent = text;
}
