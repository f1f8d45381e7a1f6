/*
 * Lists the places found by a search as cards in order of name. The results arrive in the route
 * params, so nothing is requested here, and a card passes its whole place on to the detail screen.
 */
import { DetailFooter, PagedList, PlaceHeader } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import type { Navigation } from '@/app/routes';
import type { CarePlace } from '@/services/careNetwork';

import { compareBy } from './compareBy';
import { PhotoHeader } from './PhotoHeader';
import { PlaceCard } from './PlaceCard';
import type { PlaceTypeConfig } from './PlaceTypeConfig';

interface PlaceListProps {
  navigation: Navigation;
  route: { params: { listado: CarePlace[] } };
  placeType: PlaceTypeConfig;
}

export function PlaceList({ navigation, route, placeType }: PlaceListProps) {
  const { routes, titles, hasWidePhoto } = placeType;
  // The list is copied first because sort works in place and would reorder the route params. Ids
  // may repeat, so the key adds the position: two places with id 1 in second and third place get
  // "1 1" and "1 2".
  return (
    <InnerScreen
      title={titles.list}
      onBack={() => navigation.replace(routes.finder)}
      onClose={() => navigation.replace('RedAtencion')}
      hasOwnScroller
    >
      <PagedList
        data={[...route.params.listado].sort(compareBy('nombre'))}
        keyExtractor={({ id }, index) => `${id} ${index}`}
        renderItem={({ item }) => (
          <PlaceCard
            place={item}
            placeType={placeType}
            head={hasWidePhoto ? <PhotoHeader place={item} /> : <PlaceHeader photo={item.foto} name={item.nombre} />}
          >
            <DetailFooter labelContext={item.nombre} onOpen={() => navigation.push(routes.detail, item)} />
          </PlaceCard>
        )}
      />
    </InnerScreen>
  );
}
