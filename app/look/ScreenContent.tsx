import { use } from 'react';
import { KeyboardAvoidingView, ScrollView, type ScrollViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { estilosGenerales } from './estilosGenerales';

/** What lies below the header of a screen. It scrolls, and ends above the keyboard and the system's own bar. */
export function ScreenContent({ contentContainerStyle, ...others }: ScrollViewProps) {
  const insets = use(SafeAreaInsetsContext);
  return (
    <KeyboardAvoidingView behavior="padding" style={estilosGenerales.flex}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[{ paddingBottom: insets?.bottom }, contentContainerStyle]}
        {...others}
      />
    </KeyboardAvoidingView>
  );
}
