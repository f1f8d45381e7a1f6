export const SEPARATOR = '…';

type PageWindow = { count: number; page: number; siblingCount: number; boundaryCount: number };

/** Returns the page numbers to show. Pages before the current one are only included near the end. */
export function pageWindow({ count, page, siblingCount, boundaryCount }: PageWindow) {
  const isNearEnd = page >= count - siblingCount;
  const isFarFromEnd = page < count - siblingCount - 2;
  const firstBoundary = count - boundaryCount + 1;

  return Array.from({ length: count }, (_page, index) => index + 1).flatMap((n): (number | typeof SEPARATOR)[] => {
    if (n >= page && n <= page + siblingCount + 1) return [n];
    if (isNearEnd && n >= count - siblingCount - 1) return [n];
    if (isFarFromEnd && n >= firstBoundary) return n === firstBoundary ? [SEPARATOR, n] : [n];
    return [];
  });
}
