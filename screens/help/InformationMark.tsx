import { colores } from '@/app/look';
import { Icon, IconTypes, RegularIcons } from '@/design-system';

/** Stands before what a list of the help is for. */
export const InformationMark = () => (
  <Icon
    name={RegularIcons.Circleexclamation}
    type={IconTypes.regular}
    fill={colores.coloresPrimarios.azulArvelia4}
    width={20}
    height={20}
  />
);
