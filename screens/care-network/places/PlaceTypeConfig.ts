import type { ParameterName } from '@/core/store';
import type { CareNetworkQuery, CarePlace, PlaceService, ServiceTypeItem } from '@/services/careNetwork';

/** What sets offices and medical centres apart. Their screens are the same otherwise. */
export interface PlaceTypeConfig {
  routes: {
    finder: 'Oficinas' | 'CentrosMedicos';
    list: 'ListadoOficinas' | 'ListadoCentrosMedicos';
    detail: 'DetalleOficina' | 'DetalleCentroMedico';
  };
  titles: { finder: string; list: string };

  introduction: ParameterName;
  /** Below the introduction: what to do. */
  guide?: { text: ParameterName; call: string };
  listaTipoServicio: (city: CareNetworkQuery) => Promise<ServiceTypeItem[]>;
  buscar: (query: CareNetworkQuery) => Promise<CarePlace[]>;
  /** Whether a search that fails ends in the menu, or in the form as it was. */
  isLeftAfterFailure: boolean;

  /** A wide photo is a band over all that is told; any other stands beside the name. */
  hasWidePhoto: boolean;
  /** The hours of a place, each under a label. */
  hours: (horarios: string[]) => [label: string, text: string | undefined][];
  prestaciones: (id: string) => Promise<PlaceService[]>;
  /** Whether a message says that a place offers nothing. */
  tellsOfNoServices: boolean;
}
