export { Icon, type IconName, type IconProps } from './Icon';
export { DecorativeIcons, IconTypes, RegularIcons, SolidIcons } from './names';
