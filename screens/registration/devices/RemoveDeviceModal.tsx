import { QuestionButtons, SecurityModal, useBusy } from '@/app/security';

interface RemoveDeviceModalProps {
  handleAllow: () => Promise<void>;
  handleCancel: () => void;
}

/** Really remove the device? */
export function RemoveDeviceModal({ handleAllow, handleCancel }: RemoveDeviceModalProps) {
  const { isBusy, run } = useBusy();
  // What is under way can't be taken back.
  const cancel = isBusy ? () => {} : handleCancel;
  return (
    <SecurityModal
      visible
      code="remove_device"
      icon="Mobile"
      onBack={cancel}
      otherButtons={
        <QuestionButtons
          labels={['BTN_LABEL_CANCEL_REMOVE_DEVICE', 'BTN_LABEL_ACCEPT_REMOVE_DEVICE']}
          onDeny={cancel}
          onAllow={() => void run(handleAllow)}
          isBusy={isBusy}
        />
      }
    />
  );
}
