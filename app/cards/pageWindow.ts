const BUTTONS = 3;

/** The pages, counted from 0, that have a button of their own: the current one is in the middle where it can be. */
export function pageWindow(count: number, current: number): number[] {
  const first = Math.max(0, Math.min(current - 1, count - BUTTONS));
  return Array.from({ length: Math.min(BUTTONS, count) }, (_page, index) => first + index);
}
