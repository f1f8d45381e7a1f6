export { ButtonPersonalized, type ButtonPersonalizedProps } from './ButtonPersonalized';
export { ButtonRipple } from './ButtonRipple';
export { CallButton } from './CallButton';
export { CardAction } from './CardAction';
export { LinkButton } from './LinkButton';
export { llamar, numberToDial, telUrl } from './llamar';
export { MessageButton } from './MessageButton';
export { PhoneButton } from './PhoneButton';
export { TextButton } from './TextButton';
