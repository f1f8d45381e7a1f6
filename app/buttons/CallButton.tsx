/*
 * Offers to call a phone number taken from a text, or renders nothing if `phoneNumberIn` returns
 * an empty string.
 */
import { phoneNumberIn } from '@/services/phoneNumber';

import { accessibilityLabelFor } from '../ui';
import { ButtonRipple } from './ButtonRipple';
import { llamar } from './llamar';

interface CallButtonProps {
  phone: string;
  labelContext: string;
}

/**
 * The accessible label keeps the full text of `phone`, while only the extracted number is dialled.
 */
export function CallButton({ phone, labelContext }: CallButtonProps) {
  const number = phoneNumberIn(phone);
  return (
    number !== '' && (
      <ButtonRipple
        text="LLAMAR"
        labelContext={accessibilityLabelFor(labelContext, phone)}
        onPress={() => llamar(number)}
      />
    )
  );
}
