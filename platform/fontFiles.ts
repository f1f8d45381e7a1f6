import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { loadAsync } from 'expo-font';

import { screenFonts } from './screenFonts';

/** On phones, each weight has its own family name. */
const families = [
  { family: 'ProximaNova-Regular', file: Figtree_400Regular },
  { family: 'ProximaNova-Bold', file: Figtree_700Bold },
  ...screenFonts,
];

export async function registerFontFiles() {
  const loads = new Map<number, Promise<void>>();
  const load = async (family: string, file: number) => {
    // For each family, Android copies the file again to the same place, where it is briefly empty. So families that
    // share a file load one after the other.
    await loads.get(file);
    await loadAsync(family, file);
  };
  for (const { family, file } of families) loads.set(file, load(family, file));
  await Promise.all(loads.values());
}
