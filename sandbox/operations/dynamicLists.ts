import { ok, type Operation } from '../operation';

import { portal } from './portal';

/** Reference data of the portal, by the name under which the app asks for it. */
const lists: Record<string, object[]> = {
  TiposDocumento: [
    { IdTipoDocumento: '1', Code: 'CC', Label: 'CEDULA DE CIUDADANIA' },
    { IdTipoDocumento: '2', Code: 'CE', Label: 'CEDULA DE EXTRANJERIA' },
    { IdTipoDocumento: '6', Code: 'PA', Label: 'PASAPORTE' },
    { IdTipoDocumento: '7', Code: 'RC', Label: 'REGISTRO CIVIL' },
    { IdTipoDocumento: '8', Code: 'TI', Label: 'TARJETA DE IDENTIDAD' },
    { IdTipoDocumento: '9', Code: 'CD', Label: 'CARNE DIPLOMATICO' },
    { IdTipoDocumento: '13', Code: 'PE', Label: 'PERMISO ESPECIAL DE PERMANENCIA' },
    { IdTipoDocumento: '15', Code: 'PT', Label: 'PERMISO POR PROTECCION TEMPORAL' },
  ],
};

const dynamicList: Operation = {
  name: 'getDynamicListData',
  method: 'GET',
  path: `${portal}dynamicddl-rest/getDdl/listName/:name`,
  token: 'either',
  handle({ params }) {
    const name = params.name!;
    return ok(lists[name] ? { [name]: lists[name] } : { Error: 'Unknown list' });
  },
};

export const dynamicLists: Operation[] = [dynamicList];
