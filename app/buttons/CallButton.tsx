import { phoneNumberIn } from '@/services/phoneNumber';

import { accessibilityLabelFor } from '../ui';
import { ButtonRipple } from './ButtonRipple';
import { llamar } from './llamar';

interface CallButtonProps {
  phone: string;
  /** The name of who answers. */
  labelContext: string;
}

/** Calls a number that stands in the same row of a card. Where that holds none, there is nothing to press. */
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
