const MAX_PAGE_BUTTONS = 3;

/** Returns pages counted from 0, with the current one in the middle if possible. */
export function getVisiblePages(count: number, current: number): number[] {
  const first = Math.max(0, Math.min(current - 1, count - MAX_PAGE_BUTTONS));
  return Array.from({ length: Math.min(MAX_PAGE_BUTTONS, count) }, (_page, index) => first + index);
}
