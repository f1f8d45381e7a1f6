import { use } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, type ScrollViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { estilosGenerales } from './estilosGenerales';

/** What lies below the header of a screen. It scrolls, and ends above the keyboard and the system's own bar. */
export function ScreenContent({ contentContainerStyle, ...others }: ScrollViewProps) {
  const insets = use(SafeAreaInsetsContext);
  return (
    // On iOS the scroller makes room for the keyboard itself, and brings the field to sight that is written in.
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS !== 'ios'} style={estilosGenerales.flex}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[{ paddingBottom: insets?.bottom }, contentContainerStyle]}
        {...others}
      />
    </KeyboardAvoidingView>
  );
}
