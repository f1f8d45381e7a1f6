/*
 * Collects the current password, the new one and its confirmation, and shows errors, requirements
 * and strength while the member types. The three texts live in one object, from which the errors
 * are computed again at each render. SaveButton receives the checks and, through onSave, hands
 * that object to the caller.
 */
import { useState } from 'react';

import { eyeIcons, InputForm, useFields } from '@/app/forms';
import { FortalezaContrasenaValidador, notRated, PasswordRequirements, rateStrength } from '@/app/password';

import { iconFieldProps } from '../iconFieldProps';
import { SaveButton } from '../SaveButton';
import { type PasswordChange, passwordErrors } from './passwordErrors';

interface PasswordFormProps {
  /** The member's document number. */
  identification: string;
  /** The regular expression for `rateStrength`. */
  policy: string;
  /**
   * Called from the strength display to explain the rules.
   */
  showRules: () => void;
  requireNetwork: () => Promise<boolean>;
  onSave: (change: PasswordChange) => Promise<void>;
}

export function PasswordForm({ identification, policy, showRules, requireNetwork, onSave }: PasswordFormProps) {
  const [change, setChange] = useState<PasswordChange>({ current: '', next: '', confirmation: '' });
  const [strength, setStrength] = useState(notRated);
  // The errors depend on all three texts together, so typing in one field can also change the
  // error of another.
  const { field, markTouched, validateForm } = useFields(passwordErrors(change, identification));

  // Later spreads win, so the settings of this form stand after the shared ones. contextMenuHidden
  // suppresses the menu for copying and pasting.
  const passwordField = (name: keyof PasswordChange) => ({
    ...iconFieldProps('Lock'),
    ...eyeIcons,
    ...field(name),
    secureText: true,
    contextMenuHidden: true,
    setValueToUpdate: (text: string) => {
      // Updates from the last state, so that the other two passwords are kept.
      setChange((last) => ({ ...last, [name]: text }));
      markTouched(name);
      // Only the new password is rated. If rateStrength gives no result, the last rating stays.
      if (name === 'next') setStrength((last) => rateStrength(text, policy) ?? last);
    },
  });

  return (
    <>
      <InputForm defaultText="Contraseña actual" {...passwordField('current')} />
      <InputForm defaultText="Asigna nueva contraseña" autoComplete="new-password" {...passwordField('next')} />
      <PasswordRequirements passwordString={change.next} />
      <InputForm defaultText="Confirmación contraseña" autoComplete="new-password" {...passwordField('confirmation')} />
      <FortalezaContrasenaValidador openModalFortalezaContrasena={showRules} {...strength} />
      <SaveButton {...{ requireNetwork, validateForm }} onSave={() => onSave(change)} />
    </>
  );
}
