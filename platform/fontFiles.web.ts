import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';

import { screenFonts } from './screenFonts';

const files = [
  // One family with two weights, which the browser chooses from.
  { family: 'Proxima Nova', weight: '400', file: Figtree_400Regular },
  { family: 'Proxima Nova', weight: '700', file: Figtree_700Bold },
  ...screenFonts,
];

export async function registerFontFiles() {
  const faces = files.map(({ family, weight, file }) => new FontFace(family, `url("${file}")`, { weight }));
  // Known before they are there, so that a text waits for its font a moment instead of showing in the browser's own.
  faces.forEach((face) => document.fonts.add(face));
  await Promise.all(faces.map((face) => face.load()));
}
