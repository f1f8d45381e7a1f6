import { colores, svgIcon } from '../ui';

const place = {
  description: 'Elige donde vives.',
  icon: svgIcon('Locationdot', colores.coloresPrimarios.azulArvelia4),
};

/** What a list of departments is headed with. */
export const departmentPickerHeading = {
  title: 'Departamento de residencia',
  subTitle: 'Selecciona tu departamento',
  ...place,
};

/** What a list of cities or towns is headed with. */
export const cityPickerHeading = { title: 'Ciudad de residencia', subTitle: 'Selecciona tu ciudad', ...place };
