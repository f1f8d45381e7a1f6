import type { ReactNode } from 'react';
import { View } from 'react-native';

import { BannerInformativo, type BannerInformativoProps } from './BannerInformativo';
import { GeneralStatusBarColor } from './GeneralStatusBarColor';
import { HeaderGeneral } from './HeaderGeneral';
import { ScreenContent } from './ScreenContent';
import { ScreenWindow } from './ScreenWindow';

interface ChooserWindowProps {
  /** Of the header. */
  title: string;
  /** What to do, above the choices. */
  banner: BannerInformativoProps;
  /** The member leaves without a choice. */
  onClose: () => void;
  /** The choices, each a `RadioRow`. */
  children: ReactNode;
}

/** A window that fills the screen with the choices of a list. Its owner shows it and takes it away. */
export function ChooserWindow({ title, banner, onClose, children }: ChooserWindowProps) {
  return (
    <ScreenWindow animationType="slide" onRequestClose={onClose} aria-label={banner.title}>
      <GeneralStatusBarColor gradient />
      <HeaderGeneral title={title} isVisibleBack isVisibleClose onPressClose={onClose} />
      <ScreenContent>
        <BannerInformativo {...banner} />
        <View role="radiogroup" aria-label={banner.title}>
          {children}
        </View>
      </ScreenContent>
    </ScreenWindow>
  );
}
