import { llamar } from '../message';
import { ButtonRipple } from './ButtonRipple';

/** A dialler would make digits of the letters of an extension. */
const withoutExtension = (phone: string) => phone.replace(/\s*[a-z].*$/i, '');

/** Calls a number that stands in the same row of a card. */
export const CallButton = ({ phone }: { phone: string }) => (
  <ButtonRipple text="LLAMAR" onPress={() => llamar(withoutExtension(phone))} />
);
