/*
 * Lets the shared place screens read their routes, texts, requests and display choices from one
 * object, without testing which type of place they show.
 */
import type { ParameterName } from '@/core/store';
import type { CareNetworkQuery, CarePlace, PlaceService, ServiceTypeItem } from '@/services/careNetwork';

/** Offices and medical centres share their screens. These are the differences. */
export interface PlaceTypeConfig {
  routes: {
    finder: 'Oficinas' | 'CentrosMedicos';
    list: 'ListadoOficinas' | 'ListadoCentrosMedicos';
    detail: 'DetalleOficina' | 'DetalleCentroMedico';
  };
  titles: { finder: string; list: string };

  introduction: ParameterName;
  guide?: { text: ParameterName; call: string };
  listaTipoServicio: (city: CareNetworkQuery) => Promise<ServiceTypeItem[]>;
  buscar: (query: CareNetworkQuery) => Promise<CarePlace[]>;
  /**
   * If true, a failed search leads away from the form; if false, the form stays with its choices.
   */
  isClosedAfterFailedSearch: boolean;

  hasWidePhoto: boolean;
  /**
   * PlaceCard uses the labels as keys, so they must differ within one result.
   */
  hours: (horarios: string[]) => [label: string, text: string | undefined][];
  prestaciones: (id: string) => Promise<PlaceService[]>;
  showsMessageWithoutServices: boolean;
}
