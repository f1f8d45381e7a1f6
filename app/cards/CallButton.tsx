import { controlName } from '../look';
import { llamar } from '../message';
import { ButtonRipple } from './ButtonRipple';

/** A dialler would make digits of the letters of an extension. */
const withoutExtension = (phone: string) => phone.replace(/\s*[a-z].*$/i, '');

interface CallButtonProps {
  phone: string;
  /** The name of who answers. */
  whose: string;
}

/** Calls a number that stands in the same row of a card. */
export const CallButton = ({ phone, whose }: CallButtonProps) => (
  <ButtonRipple text="LLAMAR" whose={controlName(whose, phone)} onPress={() => llamar(withoutExtension(phone))} />
);
