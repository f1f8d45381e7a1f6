import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { loadAsync } from 'expo-font';

import { screenFonts } from './screenFonts';

/** Each weight is a family of its own on phones. */
export const registerFontFiles = () =>
  loadAsync({
    'ProximaNova-Regular': Figtree_400Regular,
    'ProximaNova-Bold': Figtree_700Bold,
    ...Object.fromEntries(screenFonts.map(({ family, file }) => [family, file])),
  });
