import { controlName } from '../look';
import { ButtonRipple } from './ButtonRipple';
import { llamar } from './llamar';

/** What to dial of a text that may hold more: who answers, an extension, other numbers. */
function firstNumber(text: string): string {
  const number = /[\d#+][^a-zÀ-ÿ/,]*/i.exec(text)?.[0] ?? '';
  // A short one is an area code, and belongs to what follows.
  return /^\D*?(\+?\d{7,})/.exec(number)?.[1] ?? number.trim();
}

interface CallButtonProps {
  phone: string;
  /** The name of who answers. */
  whose: string;
}

/** Calls a number that stands in the same row of a card. */
export const CallButton = ({ phone, whose }: CallButtonProps) => (
  <ButtonRipple text="LLAMAR" whose={controlName(whose, phone)} onPress={() => llamar(firstNumber(String(phone)))} />
);
