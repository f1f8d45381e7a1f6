import { type ReactNode, useEffect, useId, useState } from 'react';
import { type ModalProps, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { CERRAR } from '@/core/constants';
import { getValueFromAsyncStorage, GlobalData } from '@/core/store';
import { Text, VariantText } from '@/design-system';
import { useSystemScreen } from '@/platform/systemScreen';

import { MessageButton } from '../buttons';
import { colores, SvgImage, useIsConnected } from '../ui';
import { useDialog } from './dialogs';
import { DialogContent } from './DialogContent';
import { DialogWindow } from './DialogWindow';
import { type MessageTexts, messagesForModal, type ModalMessageCode } from './messagesForModal';
import { FormattedText } from './MessageText';

export interface ModalGeneralProps {
  modalVisible?: boolean;
  /** "" for a message without texts of its own. */
  error: ModalMessageCode | '';
  /** What the one button does once the message has closed. */
  onPressBtn?: () => void;
  /** The member has closed the message: whoever shows it takes it away. */
  onClose?: () => void;
  /** The back button presses the one button, and does nothing where there are others. Else it closes the message. */
  needsAnswer?: boolean;
  /** What the back button does, in place of all that. */
  onBack?: () => void;
  messageButtonDefault?: string;
  /** In place of the one button; several in a fragment, so that they wrap. */
  otherButtons?: ReactNode;
  withHeader?: boolean;
  showTitle?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  /** An SVG document as text, in place of the title. */
  headerIcon?: string;
  /** Before the title. */
  iconHeaderCustomize?: ReactNode;
  /** In place of the code's own text. */
  children?: ReactNode;
  /** Keeps the code's own text above `children`. */
  isModalBiometrics?: boolean;
  /** A line before the code's own text. */
  isModalCodeSecurityFromDispSeguros?: string;
  animationType?: ModalProps['animationType'];
}

/** What a dialog shows that opened itself. */
const NOTICE: ModalGeneralProps = { error: 'no_internet_connection' };

/** Tell that a request has failed. Without a network, that is why. */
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
  const ofFinger = code ? messagesForModal(stringConstants, code) : {};
  const ofFace = code ? messagesForModal(stringConstants, code, false) : {};
  const dependsOnReader = ofFinger.body !== ofFace.body;

  useEffect(() => {
    if (dependsOnReader) void getValueFromAsyncStorage('is_biometry_touch').then((is) => setFingerprint(Boolean(is)));
  }, [dependsOnReader]);

  return isFingerprint ? ofFinger : ofFace;
}

/** Tells the member how something went. By itself it tells that the network has gone. */
export function ModalGeneral(props: ModalGeneralProps) {
  const contentId = useId();
  const isConnected = useIsConnected();

  const hasMessage = Boolean(props.modalVisible);
  const { shows, closeNotice } = useDialog(hasMessage ? props.error : undefined, isConnected);
  // Who shows a document or takes a photo hears of it later.
  const isNotice = !useSystemScreen() && shows === 'notice';

  const message = isNotice ? NOTICE : props;
  const close = () => (isNotice ? closeNotice() : message.onClose?.());
  const { withHeader = true, showTitle = true, messageButtonDefault = CERRAR, headerIcon, children } = message;

  // A failure for want of a network stays explained by that once it is back: the member can try again at once.
  const [isNetworkToBlame, setNetworkToBlame] = useState(false);
  const failsOffline = hasMessage && FAILURES.includes(props.error) && (isNetworkToBlame || !isConnected);
  if (isNetworkToBlame !== failsOffline) setNetworkToBlame(failsOffline);

  // A text that the screen has brought still says what happened, and so does its heading.
  const isExplained = children && !message.isModalBiometrics;
  const code = failsOffline && !isExplained ? 'no_internet_connection' : message.error;
  const { title, body } = useTexts(code);
  const lineBefore = message.isModalCodeSecurityFromDispSeguros;
  const text = !children || message.isModalBiometrics ? [lineBefore, body].filter(Boolean).join('\n') : '';
  const pressButton = () => {
    // The action may bring the next message, which must stay.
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
