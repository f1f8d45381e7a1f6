export { Config, OstrivanContext, OstrivanProvider } from './provider';
export { IconSizes, theme } from './theme';
export {
  CaseTypes,
  InputModeOptions,
  OnPressDecoratorsTypes,
  Text,
  TextAligns,
  useDeviceResolution,
  useMediaQuery,
  VariantText,
} from './text';
export { DecorativeIcons, Icon, IconTypes, RegularIcons, SolidIcons } from './icons';
export { AppBar, AppBarSelector, AppBarTitle } from './app-bar';
export { Avatar, SizesAvatar } from './avatar';
export { BottomNavigation, BottomNavigationAction } from './bottom-navigation';
export { BgColors, Button, ButtonVariants, IconButton, IconButtonVariants } from './button';
export { Calendar } from './calendar';
export { Card, CardActions, CardContent, CardHeader } from './card';
export { Checkbox, CheckboxGroup, CheckboxVariants } from './checkbox';
export { Container, IncrementalInput } from './container';
export { Image } from './image';
export { Input, InputVariants } from './input';
export { Menu } from './menu';
export { Modal, ModalActions, ModalContent, ModalHeader } from './modal';
export { Pagination, PaginationVariants } from './pagination';
export { PasswordLabels, PasswordStrength } from './password';
export { Radio, RadioGroup, RadioVariants } from './radio';
export { Select } from './select';
export { Skeleton } from './skeleton';
export { Stepper } from './stepper';
export { Tag } from './tag';
export { VerificationCode } from './verification-code';
