import { phoneNumberIn } from '@/services/phoneNumber';

import { accessibilityLabelFor } from '../ui';
import { ButtonRipple } from './ButtonRipple';
import { llamar } from './llamar';

interface CallButtonProps {
  phone: string;
  /** The person or place that the number belongs to. Added to the screen reader label. */
  labelContext: string;
}

/** A button for a card row that calls the number in `phone`. Renders nothing if there is none. */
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
