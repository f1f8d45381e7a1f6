/*
 * Draws the save button and runs its checks in order: network first, then the form, then `onSave`.
 * If a check fails, nothing is saved.
 */
import { ButtonPersonalized } from '@/app/buttons';
import { useBusy } from '@/app/screen';

interface SaveButtonProps {
  requireNetwork: () => Promise<boolean>;
  validateForm: () => boolean;
  onSave: () => Promise<void>;
}

export function SaveButton({ requireNetwork, validateForm, onSave }: SaveButtonProps) {
  const { run } = useBusy();
  const save = async () => {
    if ((await requireNetwork()) && validateForm()) await onSave();
  };
  return <ButtonPersonalized title="GUARDAR" onPress={() => run(save)} />;
}
