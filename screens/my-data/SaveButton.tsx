import { ButtonPersonalized } from '@/app/buttons';
import { useBusy } from '@/app/screen';

interface SaveButtonProps {
  /** Of `useMessage`. */
  hasNetwork: () => Promise<boolean>;
  /** Of `useFields`. */
  isInOrder: () => boolean;
  onSave: () => Promise<void>;
}

/** Sends a form, unless there is no network, or something is wrong with a field: then the member hears of that alone. */
export function SaveButton({ hasNetwork, isInOrder, onSave }: SaveButtonProps) {
  const { run } = useBusy();
  const save = async () => {
    if ((await hasNetwork()) && isInOrder()) await onSave();
  };
  return <ButtonPersonalized title="GUARDAR" onPress={() => run(save)} />;
}
