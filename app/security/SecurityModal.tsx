/*
 * Gives `ModalGeneral` the common look of the security dialogs: an icon in the header, and red for
 * both icon and title if the dialog reports a failure.
 */
import { use } from 'react';

import { Icon, IconTypes, OstrivanContext, type RegularIcons } from '@/design-system';

import { type ModalMessageCode, ModalGeneral, type ModalGeneralProps } from '../message';

const RED = '#b22222';

interface SecurityModalProps extends Omit<ModalGeneralProps, 'error' | 'modalVisible'> {
  visible: boolean;
  code: ModalMessageCode;
  icon: keyof typeof RegularIcons;
  iconColor?: string;
  isFailure?: boolean;
}

/**
 * `others` is spread last, so a caller can still override `needsAnswer` or the title style.
 */
export function SecurityModal({ visible, code, icon, iconColor, isFailure = false, ...others }: SecurityModalProps) {
  const { colors } = use(OstrivanContext).theme;
  // A failure is red even if `iconColor` is given.
  const color = isFailure ? RED : (iconColor ?? colors.tonalitys.main[400]);
  return (
    <ModalGeneral
      modalVisible={visible}
      error={code}
      iconHeaderCustomize={<Icon name={icon} type={IconTypes.regular} width={30} height={30} fill={color} />}
      titleStyle={isFailure && { color: RED }}
      needsAnswer
      {...others}
    />
  );
}
