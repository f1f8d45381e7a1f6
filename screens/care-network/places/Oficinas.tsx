/*
 * Gives the shared finder, list and detail screens what is particular to offices, such as wide
 * photos and a message when an office has no services.
 */
import type { ScreenProps } from '@/app/routes';
import { servicioOficinas } from '@/services/careNetwork';

import { compareBy } from './compareBy';
import { PlaceDetail } from './PlaceDetail';
import { PlaceFinder } from './PlaceFinder';
import { PlaceList } from './PlaceList';
import type { PlaceTypeConfig } from './PlaceTypeConfig';

const offices: PlaceTypeConfig = {
  routes: { finder: 'Oficinas', list: 'ListadoOficinas', detail: 'DetalleOficina' },
  titles: { finder: 'Oficinas', list: 'Listado de Oficinas' },
  introduction: 'MSG_CONSULTA_RED_OFICINAS',
  guide: { text: 'MSG_SELECCIONA_DEPTO_CIUDAD', call: 'Busca tu oficina:' },
  // The services are put in order here, before the finder gets them: Zeta, Ábaco, alfa become
  // Zeta, alfa, Ábaco.
  listaTipoServicio: async (city) => (await servicioOficinas.listaTipoServicio(city)).sort(compareBy('label')),
  buscar: servicioOficinas.listaOficinas,
  isClosedAfterFailedSearch: true,
  hasWidePhoto: true,
  // All entries share one row, each on its own line, so "mañana" and "tarde" become two lines
  // under a single label.
  hours: (horarios) => [['Horario:', horarios.join('\n')]],
  prestaciones: servicioOficinas.listaTipoServicioXOficina,
  showsMessageWithoutServices: true,
};

export const Oficinas = ({ navigation }: ScreenProps<'Oficinas'>) => (
  <PlaceFinder navigation={navigation} placeType={offices} />
);

export const ListadoOficinas = (props: ScreenProps<'ListadoOficinas'>) => <PlaceList {...props} placeType={offices} />;

export const DetalleOficina = (props: ScreenProps<'DetalleOficina'>) => <PlaceDetail {...props} placeType={offices} />;
