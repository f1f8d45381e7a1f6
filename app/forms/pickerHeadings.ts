/*
 * Holds the headings of the department and city lists, which differ only in title and subtitle.
 */
import { colores, svgIcon } from '../ui';

/**
 * Both headings use the same icon element.
 */
const shared = {
  description: 'Elige donde vives.',
  icon: svgIcon('Locationdot', colores.coloresPrimarios.azulArvelia4),
};

export const departmentPickerHeading = {
  title: 'Departamento de residencia',
  subTitle: 'Selecciona tu departamento',
  ...shared,
};

export const cityPickerHeading = { title: 'Ciudad de residencia', subTitle: 'Selecciona tu ciudad', ...shared };
