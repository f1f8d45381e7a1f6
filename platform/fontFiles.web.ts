import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';

import { screenFonts } from './screenFonts';

const files = [
  { family: 'Proxima Nova', weight: '400', file: Figtree_400Regular },
  { family: 'Proxima Nova', weight: '700', file: Figtree_700Bold },
  ...screenFonts,
];

export async function registerFontFiles() {
  const faces = files.map(({ family, weight, file }) => new FontFace(family, `url("${file}")`, { weight }));
  // Fonts are added before they load, so that text briefly waits for them instead of appearing in the default font.
  faces.forEach((face) => document.fonts.add(face));
  await Promise.all(faces.map((face) => face.load()));
}
