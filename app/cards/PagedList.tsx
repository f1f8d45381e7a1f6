/*
 * Shows a long list six items at a time, with page buttons as its footer. The page number lives
 * here: `Paginador` reports a new one through `showPage`, which changes the slice that
 * `ScreenList` gets.
 */
import { useRef, useState } from 'react';
import type { FlatList, FlatListProps } from 'react-native';

import { ScreenList } from '../ui';
import { Paginador } from './Paginador';

const PAGE_SIZE = 6;

type PagedListProps<Item> = Omit<FlatListProps<Item>, 'data' | 'ListFooterComponent'> & {
  /** If you pass another list, also change the `key`, so that the new list starts at its first page. */
  data: readonly Item[];
};

export function PagedList<Item>({ data, ...others }: PagedListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const [page, setPage] = useState(0);

  // The page buttons sit below the items, so the list goes back to the top to start the new page
  // at its first item.
  const showPage = (next: number) => {
    setPage(next);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };
  // With 14 items, page 2 takes `slice(12, 18)`, which gives the last two.
  return (
    <ScreenList
      ref={list}
      page={data.length > PAGE_SIZE ? page : undefined}
      data={data.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE)}
      ListFooterComponent={
        <Paginador entradaDatos={data} quantityItems={PAGE_SIZE} currentPage={page} cambiarPaginaActual={showPage} />
      }
      {...others}
    />
  );
}
