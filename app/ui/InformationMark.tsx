/*
 * Draws a blue exclamation mark in a circle, at a fixed size of 20 by 20.
 */
import { Icon, IconTypes, RegularIcons } from '@/design-system';

import { colores } from './colores';

export const InformationMark = () => (
  <Icon
    name={RegularIcons.Circleexclamation}
    type={IconTypes.regular}
    fill={colores.coloresPrimarios.azulArvelia4}
    width={20}
    height={20}
  />
);
