import { colores, outline } from '../look';

const place = {
  description: 'Elige donde vives.',
  icon: outline('Locationdot', colores.coloresPrimarios.azulArvelia4),
};

/** What a list of departments is headed with. */
export const departmentList = {
  title: 'Departamento de residencia',
  subTitle: 'Selecciona tu departamento',
  ...place,
};

/** What a list of cities or towns is headed with. */
export const cityList = { title: 'Ciudad de residencia', subTitle: 'Selecciona tu ciudad', ...place };
