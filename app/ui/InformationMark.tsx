import { Icon, IconTypes, RegularIcons } from '@/design-system';

import { colores } from './colores';

/** Stands in a `BannerInformativo` that says how to go on. */
export const InformationMark = () => (
  <Icon
    name={RegularIcons.Circleexclamation}
    type={IconTypes.regular}
    fill={colores.coloresPrimarios.azulArvelia4}
    width={20}
    height={20}
  />
);
