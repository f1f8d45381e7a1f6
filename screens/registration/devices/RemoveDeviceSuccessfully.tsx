/*
 * Confirms a removal with a sentence built from two configurable fragments around `deviceName`, so
 * each fragment must read correctly next to the name with one space between them; the button calls
 * `closeModal`.
 */
import { MessageText } from '@/app/message';
import { SecurityModal } from '@/app/security';
import { parameter } from '@/core/store';

interface RemoveDeviceSuccessfullyProps {
  deviceName: string;
  closeModal: () => void;
}

export const RemoveDeviceSuccessfully = ({ deviceName, closeModal }: RemoveDeviceSuccessfullyProps) => (
  <SecurityModal
    visible
    code="remove_device_successfully"
    icon="Mobile"
    messageButtonDefault="ACEPTAR"
    onPressBtn={closeModal}
  >
    <MessageText>
      {[
        parameter('MSG_REMOVE_DEVICE_SUCCESSFULLY_BODY1'),
        deviceName,
        parameter('MSG_REMOVE_DEVICE_SUCCESSFULLY_BODY2'),
      ].join(' ')}
    </MessageText>
  </SecurityModal>
);
