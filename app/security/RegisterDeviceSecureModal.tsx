import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { GlobalData, parameter } from '@/core/store';

import { colores } from '../look';
import { MessageText } from '../message';
import { CheckBox } from './CheckBox';
import { QuestionButtons } from './QuestionButtons';
import type { QuestionProps } from './questions';
import { SecurityModal } from './SecurityModal';

interface RegisterDeviceSecureModalProps extends QuestionProps {
  /** The member wants to read the terms. */
  handleTermsAndConditions?: () => void;
}

/** Make this phone one of the member's secure devices? */
export function RegisterDeviceSecureModal({
  visible,
  handleCancel,
  handleAllow,
  handleTermsAndConditions,
  onBack = handleCancel,
}: RegisterDeviceSecureModalProps) {
  const [acceptsTerms, setAcceptsTerms] = useState(false);
  const [dontAskAgain, setDontAskAgain] = useState(false);
  const terms = parameter('MSG_ACEPT_TERMS_CONDITIONS');
  const reminder = parameter('MSG_REMINDER_DEVICE');

  const flipReminder = () => {
    GlobalData.setItem('dontAskAgain', dontAskAgain ? 'inactive' : 'active');
    setDontAskAgain(!dontAskAgain);
  };

  return (
    <SecurityModal
      visible={visible}
      code="modal_registro_dispositivo"
      icon="Mobile"
      onBack={onBack}
      isModalBiometrics
      otherButtons={
        <QuestionButtons
          labels={[
            'MSG_BUTTON_DENY_REGISTER_DEVICE_SECURE_BIOMETRICS',
            'MSG_BUTTON_ALLOW_REGISTER_DEVICE_SECURE_BIOMETRICS',
          ]}
          onDeny={handleCancel}
          onAllow={handleAllow}
          isLocked={!acceptsTerms}
        />
      }
    >
      <Row>
        <CheckBox label={terms} isChecked={acceptsTerms} onPress={() => setAcceptsTerms(!acceptsTerms)} />
        <Pressable role="link" onPress={handleTermsAndConditions} style={styles.text}>
          <MessageText style={styles.link}>{terms}</MessageText>
        </Pressable>
      </Row>
      <Row>
        <CheckBox label={reminder} isChecked={dontAskAgain} onPress={flipReminder} />
        <MessageText style={styles.text}>{reminder}</MessageText>
      </Row>
    </SecurityModal>
  );
}

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  text: { flexShrink: 1 },
  link: { textDecorationLine: 'underline', color: colores.coloresPrimarios.azulArvelia3 },
});
