import { DetailFoot, PagedList, PlaceHead } from '@/app/cards';
import { InnerScreen } from '@/app/frame';
import type { Navigation } from '@/app/routes';
import type { CarePlace } from '@/services/careNetwork';

import { byText } from './byText';
import type { Network } from './Network';
import { PhotoHead } from './PhotoHead';
import { PlaceCard } from './PlaceCard';

interface PlaceListProps {
  navigation: Navigation;
  route: { params: { listado: CarePlace[] } };
  network: Network;
}

/** The places that a search has found. */
export function PlaceList({ navigation, route, network }: PlaceListProps) {
  const { routes, titles, hasWidePhoto } = network;
  return (
    <InnerScreen
      title={titles.list}
      onBack={() => navigation.replace(routes.finder)}
      onClose={() => navigation.replace('RedAtencion')}
      hasOwnScroller
    >
      <PagedList
        data={[...route.params.listado].sort(byText('nombre'))}
        keyExtractor={({ id }, index) => `${id} ${index}`}
        renderItem={({ item }) => (
          <PlaceCard
            place={item}
            network={network}
            head={hasWidePhoto ? <PhotoHead place={item} /> : <PlaceHead photo={item.foto} name={item.nombre} />}
          >
            <DetailFoot whose={item.nombre} onOpen={() => navigation.push(routes.detail, item)} />
          </PlaceCard>
        )}
      />
    </InnerScreen>
  );
}
