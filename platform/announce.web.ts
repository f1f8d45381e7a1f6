// Screen readers say what changes in a place that they know already.
const place = document.createElement('div');
place.ariaLive = 'polite';
place.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
document.body.append(place);

/** Has a screen reader say a text, after what it is saying now. */
export function announce(text: string): void {
  place.textContent = text;
}
