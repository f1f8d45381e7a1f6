import { useRef, useState } from 'react';
import type { FlatList, FlatListProps } from 'react-native';

import { ScreenList } from '../ui';
import { Paginador } from './Paginador';

const PAGE = 6;

type PagedListProps<Item> = Omit<FlatListProps<Item>, 'data' | 'ListFooterComponent'> & {
  /** With another list the owner changes the `key`, too: it begins at its first page. */
  data: readonly Item[];
};

/** The cards of a long list, some at a time. Another page begins at its top. */
export function PagedList<Item>({ data, ...others }: PagedListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const [page, setPage] = useState(0);

  const showPage = (next: number) => {
    setPage(next);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };
  return (
    <ScreenList
      ref={list}
      page={data.length > PAGE ? page : undefined}
      data={data.slice(page * PAGE, (page + 1) * PAGE)}
      ListFooterComponent={
        <Paginador entradaDatos={data} quantityItems={PAGE} currentPage={page} cambiarPaginaActual={showPage} />
      }
      {...others}
    />
  );
}
