import { phoneNumberIn } from '@/services/phoneNumber';

import { controlName } from '../look';
import { ButtonRipple } from './ButtonRipple';
import { llamar } from './llamar';

interface CallButtonProps {
  phone: string;
  /** The name of who answers. */
  whose: string;
}

/** Calls a number that stands in the same row of a card. Where that holds none, there is nothing to press. */
export function CallButton({ phone, whose }: CallButtonProps) {
  const number = phoneNumberIn(phone);
  return (
    number !== '' && <ButtonRipple text="LLAMAR" whose={controlName(whose, phone)} onPress={() => llamar(number)} />
  );
}
