/*
 * Chooses between numbered pages and a row of dots, and passes both the same page data and
 * handler. The current page stays with the parent.
 */
import { enumeration } from '../enumeration';
import type { PagerProps } from './pager';
import { Slider } from './Slider';
import { Standard, type StandardProps } from './Standard';

export const PaginationVariants = enumeration('standard', 'slider');
export type PaginationVariants = keyof typeof PaginationVariants;

export interface PaginationProps extends PagerProps, Pick<StandardProps, 'siblingCount' | 'boundaryCount'> {
  variant?: PaginationVariants;
}

export function Pagination({
  variant = PaginationVariants.standard,
  count,
  page,
  onPageChange,
  siblingCount,
  boundaryCount,
}: PaginationProps) {
  const pager = { count, page, onPageChange };
  // The two counts have no effect on the slider. If they are undefined, the defaults in `Standard`
  // apply.
  return variant === PaginationVariants.standard ? (
    <Standard {...pager} siblingCount={siblingCount} boundaryCount={boundaryCount} />
  ) : (
    <Slider {...pager} />
  );
}
