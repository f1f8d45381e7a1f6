export { Input, InputVariants, type InputProps } from './Input';
