/*
 * Gives the shared finder, list and detail screens what is particular to medical centres, through
 * one configuration object that all three receive. The wrappers add nothing else.
 */
import type { ScreenProps } from '@/app/routes';
import { servicioCentrosMedicos } from '@/services/careNetwork';

import { PlaceDetail } from './PlaceDetail';
import { PlaceFinder } from './PlaceFinder';
import { PlaceList } from './PlaceList';
import type { PlaceTypeConfig } from './PlaceTypeConfig';

const centres: PlaceTypeConfig = {
  routes: { finder: 'CentrosMedicos', list: 'ListadoCentrosMedicos', detail: 'DetalleCentroMedico' },
  titles: { finder: 'Centros Medicos', list: 'Listado de resultados' },
  introduction: 'MSG_CONSULTA_RED_CENTROS_MEDICOS',
  listaTipoServicio: servicioCentrosMedicos.listaTipoServicio,
  buscar: servicioCentrosMedicos.sListadoCentrosMedicos,
  isClosedAfterFailedSearch: false,
  hasWidePhoto: false,
  // The first entry is the centre's own hours and the second the administrative ones. With a
  // single entry, such as "7 a 5", both rows show 7 a 5, and entries after the second are not
  // shown.
  hours: ([centre, administration = centre]) => [
    ['Horario centro médico:', centre],
    ['Horario atención administrativa:', administration],
  ],
  prestaciones: servicioCentrosMedicos.prestacionesPorCentroMedico,
  showsMessageWithoutServices: false,
};

export const CentrosMedicos = ({ navigation }: ScreenProps<'CentrosMedicos'>) => (
  <PlaceFinder navigation={navigation} placeType={centres} />
);

export const ListadoCentrosMedicos = (props: ScreenProps<'ListadoCentrosMedicos'>) => (
  <PlaceList {...props} placeType={centres} />
);

export const DetalleCentroMedico = (props: ScreenProps<'DetalleCentroMedico'>) => (
  <PlaceDetail {...props} placeType={centres} />
);
