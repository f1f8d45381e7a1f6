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
  /** Whether the form closes after a failed search. Otherwise it stays as it was. */
  isClosedAfterFailedSearch: boolean;

  /** Whether photos take the full width. Otherwise they are small and appear beside the name. */
  hasWidePhoto: boolean;
  hours: (horarios: string[]) => [label: string, text: string | undefined][];
  prestaciones: (id: string) => Promise<PlaceService[]>;
  /** Whether a message appears if a place has no services. */
  showsMessageWithoutServices: boolean;
}
