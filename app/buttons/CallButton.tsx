import { phoneNumberIn } from '@/services/phoneNumber';

import { accessibilityLabelFor } from '../ui';
import { ButtonRipple } from './ButtonRipple';
import { llamar } from './llamar';

interface CallButtonProps {
  phone: string;
  /** Whose number it is, for screen readers. */
  labelContext: string;
}

/** Calls the number in the same row of a card. Renders nothing if `phone` contains no number. */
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
