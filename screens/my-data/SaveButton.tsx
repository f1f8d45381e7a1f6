import { ButtonPersonalized } from '@/app/buttons';
import { useBusy } from '@/app/screen';

interface SaveButtonProps {
  /** From `useMessage`. */
  requireNetwork: () => Promise<boolean>;
  /** From `useFields`. */
  validateForm: () => boolean;
  onSave: () => Promise<void>;
}

/** Saves a form if the phone is online and all fields are valid. Otherwise the member sees what is wrong. */
export function SaveButton({ requireNetwork, validateForm, onSave }: SaveButtonProps) {
  const { run } = useBusy();
  const save = async () => {
    if ((await requireNetwork()) && validateForm()) await onSave();
  };
  return <ButtonPersonalized title="GUARDAR" onPress={() => run(save)} />;
}
