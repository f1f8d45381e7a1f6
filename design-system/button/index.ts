export { Button, type ButtonProps } from './Button';
export { IconButton, type IconButtonProps } from './IconButton';
export { BgColors, ButtonVariants, IconButtonVariants } from './variants';
