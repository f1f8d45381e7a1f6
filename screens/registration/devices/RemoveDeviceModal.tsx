/*
 * Asks for confirmation before a device is removed: accepting passes `handleAllow` to `run`, and
 * while `isBusy` is true, `onBack` is undefined, so the back action can't call `handleCancel` in
 * the middle of a removal.
 */
import { useBusy } from '@/app/screen';
import { QuestionButtons, SecurityModal } from '@/app/security';

interface RemoveDeviceModalProps {
  handleAllow: () => Promise<void>;
  handleCancel: () => void;
}

export function RemoveDeviceModal({ handleAllow, handleCancel }: RemoveDeviceModalProps) {
  const { isBusy, run } = useBusy();
  return (
    <SecurityModal
      visible
      code="remove_device"
      icon="Mobile"
      onBack={isBusy ? undefined : handleCancel}
      otherButtons={
        <QuestionButtons
          labels={['BTN_LABEL_CANCEL_REMOVE_DEVICE', 'BTN_LABEL_ACCEPT_REMOVE_DEVICE']}
          onDeny={handleCancel}
          onAllow={() => void run(handleAllow)}
          isBusy={isBusy}
        />
      }
    />
  );
}
