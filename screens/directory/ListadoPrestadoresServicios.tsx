/*
 * Lists the providers that a search has found, under a notice about the results. A card opens the
 * provider's detail on top of the list, so going back returns to it, while the list's own back
 * button starts a new search form.
 */
import { PagedList } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useMessage, useParameters } from '@/app/screen';
import { InformationMark, ListNotice } from '@/app/ui';

import { TarjetaPrestador } from './TarjetaPrestador';
import { useRating } from './useRating';

export function ListadoPrestadoresServicios({ navigation, route }: ScreenProps<'ListadoPrestadoresServicios'>) {
  // `searched` keeps the kind of search and the city, which the detail screen needs, without the
  // whole list.
  const { listadoPrestadores, ...searched } = route.params;
  const parameter = useParameters();
  const { message, showMessage, requireNetwork } = useMessage();
  // One rating for all cards: while one provider's like is being sent, a press on another sends
  // nothing.
  const rating = useRating({ requireNetwork, showMessage });

  return (
    <InnerScreen
      title="Listado de prestadores"
      onBack={() => navigation.replace('InicioDirectorio')}
      onClose={() => navigation.replace('RedAtencion')}
      message={message}
      hasOwnScroller
    >
      <PagedList
        data={listadoPrestadores}
        keyExtractor={({ codigoPrestador, direccion }, index) => `${codigoPrestador} ${direccion} ${index}`}
        renderItem={({ item }) => (
          <TarjetaPrestador
            prestador={item}
            rating={rating}
            onOpen={() => navigation.push('DetallePrestador', { prestador: item, ...searched })}
          />
        )}
        ListHeaderComponent={
          <ListNotice
            title="Ten en cuenta"
            subtitle={parameter('MSG_MEDICAL_RESULT_BY_MEDICAL_PLAN')}
            icon={<InformationMark />}
          />
        }
      />
    </InnerScreen>
  );
}
