import { Figtree_300Light } from '@expo-google-fonts/figtree/300Light';
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_400Regular_Italic } from '@expo-google-fonts/figtree/400Regular_Italic';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';

/** The screens' styles use these names, but all are rendered in the design system's typeface. */
export const screenFonts = [
  { family: 'Roboto-Light', weight: '300', file: Figtree_300Light },
  { family: 'Roboto-Regular', weight: '400', file: Figtree_400Regular },
  { family: 'RobotoCondensed-Italic', weight: '400', file: Figtree_400Regular_Italic },
  { family: 'Roboto-Medium', weight: '500', file: Figtree_500Medium },
  { family: 'Roboto-Bold', weight: '700', file: Figtree_700Bold },
  { family: 'Hind-SemiBold', weight: '600', file: Figtree_600SemiBold },
  { family: 'Hind-Bold', weight: '700', file: Figtree_700Bold },
];
