import { ButtonPersonalized } from '@/app/buttons';
import { useBusy } from '@/app/screen';

interface SaveButtonProps {
  /** Of `useMessage`. */
  requireNetwork: () => Promise<boolean>;
  /** Of `useFields`. */
  validateForm: () => boolean;
  onSave: () => Promise<void>;
}

/** Sends a form, unless there is no network, or something is wrong with a field: then the member hears of that alone. */
export function SaveButton({ requireNetwork, validateForm, onSave }: SaveButtonProps) {
  const { run } = useBusy();
  const save = async () => {
    if ((await requireNetwork()) && validateForm()) await onSave();
  };
  return <ButtonPersonalized title="GUARDAR" onPress={() => run(save)} />;
}
