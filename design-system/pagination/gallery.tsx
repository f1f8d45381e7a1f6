/*
 * Shows the pagination at the start, middle and end of ten pages, and in a few special cases, with
 * working buttons.
 */
import { useState } from 'react';

import { Example, Section } from '../gallery/Section';
import { Pagination, type PaginationProps, PaginationVariants } from '.';

/**
 * Keeps the page that the pagination itself doesn't store. The given page is just the starting
 * value, and the handler here replaces any that is passed in.
 */
function Pager({ page: firstPage, ...others }: PaginationProps) {
  const [page, setPage] = useState(firstPage);
  return <Pagination {...others} page={page} onPageChange={(_event, next) => setPage(next)} />;
}

/**
 * Page 100 of 120 with three last pages gives 100 101 102 … 118 119 120.
 */
export function PaginationGallery() {
  return (
    <Section title="Pagination">
      {[1, 6, 10].map((page) => (
        <Example key={page} name={`standard, page ${page} of 10`} wide>
          <Pager count={10} page={page} />
        </Example>
      ))}
      <Example name="standard, one page" wide>
        <Pager count={1} page={1} />
      </Example>
      <Example name="standard, three last pages" wide>
        <Pager count={120} page={100} boundaryCount={3} />
      </Example>
      <Example name="slider" wide dark>
        <Pager count={4} page={2} variant={PaginationVariants.slider} />
      </Example>
    </Section>
  );
}
