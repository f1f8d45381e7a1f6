/*
 * Turns an icon's name and type into a drawing. The type becomes a key for the drawing sets, and
 * for decorative icons the provider's configuration completes it: "MP" gives `decorative/MP`. The
 * remaining props pass through the lookup hook to the SVG.
 */
import { use } from 'react';
import type { SvgProps } from 'react-native-svg';

import { OstrivanContext } from '../provider';
import { usePlatformDynamicImports } from './loader';
import { type DecorativeIcons, IconTypes, type RegularIcons, type SolidIcons } from './names';

/** "Question" is a solid icon that is missing from `SolidIcons`. */
export type IconName = keyof typeof DecorativeIcons | keyof typeof SolidIcons | keyof typeof RegularIcons | 'Question';

export interface IconProps extends SvgProps {
  name: IconName;
  type?: IconTypes;
}

export function Icon({ type = IconTypes.solid, width = '100%', height = '100%', ...others }: IconProps) {
  const { decorative } = use(OstrivanContext).config.modulesIcons;
  const setKey = type === IconTypes.decorative ? `decorative/${decorative}` : type;
  // `name` is still inside `others`, where the hook expects it.
  return usePlatformDynamicImports({ ...others, type: setKey, width, height });
}
