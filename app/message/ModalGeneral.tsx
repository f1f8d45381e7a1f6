import { type ReactNode, useEffect, useId, useState } from 'react';
import { type ModalProps, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { CERRAR } from '@/core/constants';
import { getValueFromAsyncStorage, GlobalData } from '@/core/store';
import { Text, VariantText } from '@/design-system';
import { useIsSystemScreenOpen } from '@/platform/systemScreen';

import { MessageButton } from '../buttons';
import { colores, SvgImage, useIsConnected } from '../ui';
import { useDialog } from './dialogs';
import { DialogContent } from './DialogContent';
import { DialogWindow } from './DialogWindow';
import { type MessageTexts, messagesForModal, type ModalMessageCode } from './messagesForModal';
import { FormattedText } from './MessageText';

export interface ModalGeneralProps {
  modalVisible?: boolean;
  /** Pass "" for a message without predefined text. */
  error: ModalMessageCode | '';
  /** Called when the member presses the default button, after `onClose`. */
  onPressBtn?: () => void;
  onClose?: () => void;
  /** The back button presses the default button, or does nothing if there are `otherButtons`. */
  needsAnswer?: boolean;
  /** Called by the back button, which then does nothing else. */
  onBack?: () => void;
  messageButtonDefault?: string;
  /** Replaces the default button. Put several buttons into a fragment, so that they can wrap. */
  otherButtons?: ReactNode;
  withHeader?: boolean;
  showTitle?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  /** SVG markup of an icon that replaces the title. */
  headerIcon?: string;
  /** An icon before the title. */
  iconHeaderCustomize?: ReactNode;
  /** Replaces the predefined text. */
  children?: ReactNode;
  /** Keeps the predefined text above `children`. */
  isModalBiometrics?: boolean;
  /** A line above the predefined text. */
  isModalCodeSecurityFromDispSeguros?: string;
  animationType?: ModalProps['animationType'];
}

const OFFLINE_NOTICE: ModalGeneralProps = { error: 'no_internet_connection' };

/** If the device is offline, these messages show the offline text instead. */
const FAILURES: readonly ModalGeneralProps['error'][] = [
  'error_interno',
  'error_carnet',
  'error_descarga',
  'error_renovacion',
  'error_mv005',
  'envio_incidencia',
];

function useTexts(code: string): MessageTexts {
  const [stringConstants] = useState(GlobalData.StringConstants);
  const [isFingerprint, setFingerprint] = useState(true);
  const fingerprintTexts = code ? messagesForModal(stringConstants, code) : {};
  const faceTexts = code ? messagesForModal(stringConstants, code, false) : {};
  const textsDiffer = fingerprintTexts.body !== faceTexts.body;

  useEffect(() => {
    if (textsDiffer) void getValueFromAsyncStorage('is_biometry_touch').then((touch) => setFingerprint(Boolean(touch)));
  }, [textsDiffer]);

  return isFingerprint ? fingerprintTexts : faceTexts;
}

/** Also shows a notice when the device goes offline. */
export function ModalGeneral(props: ModalGeneralProps) {
  const contentId = useId();
  const isConnected = useIsConnected();

  const hasMessage = Boolean(props.modalVisible);
  const { shows, closeNotice } = useDialog(hasMessage ? props.error : undefined, isConnected);
  // While a document or the camera is open, the notice waits. On iOS, it would open on top of them.
  const isNotice = !useIsSystemScreenOpen() && shows === 'notice';

  const message = isNotice ? OFFLINE_NOTICE : props;
  const close = () => (isNotice ? closeNotice() : message.onClose?.());
  const { withHeader = true, showTitle = true, messageButtonDefault = CERRAR, headerIcon, children } = message;

  // A request that failed offline keeps the offline text when the phone is back online, because a retry will help.
  const [hasFailedOffline, setHasFailedOffline] = useState(false);
  const failsOffline = hasMessage && FAILURES.includes(props.error) && (hasFailedOffline || !isConnected);
  if (hasFailedOffline !== failsOffline) setHasFailedOffline(failsOffline);

  // If the screen passes its own text, that text and its title are kept, even offline.
  const hasOwnText = children && !message.isModalBiometrics;
  const code = failsOffline && !hasOwnText ? 'no_internet_connection' : message.error;
  const { title, body } = useTexts(code);
  const lineBefore = message.isModalCodeSecurityFromDispSeguros;
  const text = !children || message.isModalBiometrics ? [lineBefore, body].filter(Boolean).join('\n') : '';
  const pressButton = () => {
    // Close this message first, because the action may open the next one.
    close();
    message.onPressBtn?.();
  };
  const goBack = () => {
    if (message.onBack) message.onBack();
    else if (!message.needsAnswer) close();
    else if (!message.otherButtons) pressButton();
  };
  const hasHeader = withHeader && showTitle && Boolean(headerIcon || message.iconHeaderCustomize || title);
  const isLow = !withHeader || code === 'periodos_mora_no_info';

  return (
    <DialogWindow
      isOpen={isNotice || (hasMessage && shows === 'message')}
      topic={message.error}
      labelledBy={contentId}
      animationType={props.animationType ?? 'fade'}
      onRequestClose={goBack}
    >
      <DialogContent>
        <View id={contentId} style={[styles.content, !isLow && styles.tall]}>
          {(hasHeader || text !== '') && (
            <View accessible aria-live="polite" style={styles.texts}>
              {hasHeader && (
                <View style={styles.header}>
                  {headerIcon ? (
                    <SvgImage fileSvg={headerIcon} width={30} height={30} />
                  ) : (
                    <>
                      {message.iconHeaderCustomize}
                      {title ? (
                        <Text role="heading" variant={VariantText.h4} bold style={[styles.title, message.titleStyle]}>
                          {title}
                        </Text>
                      ) : null}
                    </>
                  )}
                </View>
              )}
              {text !== '' && <FormattedText text={text} />}
            </View>
          )}
          {children}
        </View>
      </DialogContent>
      <View style={styles.buttons}>
        {message.otherButtons || <MessageButton label={messageButtonDefault} onPress={pressButton} />}
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 20 },
  tall: { minHeight: 90 },
  texts: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, lineHeight: 22, color: colores.coloresPrimarios.azulArvelia1 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    padding: 4,
    borderTopWidth: 1,
    borderTopColor: colores.gris.grisClaro1,
  },
});
