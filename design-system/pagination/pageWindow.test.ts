/*
 * Checks the page window as a readable row of numbers, mainly around the point where the "…"
 * disappears and earlier pages fill the row.
 */
import { pageWindow } from './pageWindow';

// On page 7 of 10 the window ends at 9 and the separator needs a page below 7, so 10 isn't shown.
test.each([
  { count: 10, page: 1, row: '1 2 3 … 10' },
  { count: 10, page: 6, row: '6 7 8 … 10' },
  { count: 10, page: 7, row: '7 8 9' },
  { count: 10, page: 8, row: '8 9 10' },
  { count: 10, page: 9, row: '8 9 10' },
  { count: 10, page: 10, row: '8 9 10' },
  { count: 5, page: 1, row: '1 2 3 … 5' },
  { count: 5, page: 2, row: '2 3 4' },
  { count: 5, page: 4, row: '3 4 5' },
  { count: 1, page: 1, row: '1' },
  { count: 0, page: 1, row: '' },
  { count: 10, page: 1, boundaryCount: 2, row: '1 2 3 … 9 10' },
  { count: 10, page: 6, boundaryCount: 3, row: '6 7 8 9 10' },
  { count: 10, page: 1, boundaryCount: 0, row: '1 2 3' },
])('page $page of $count is shown as: $row', ({ count, page, boundaryCount = 1, row }) => {
  expect(pageWindow({ count, page, siblingCount: 1, boundaryCount }).join(' ')).toBe(row);
});
