/** The right half of a butterfly: three overlapping wings, about 104 × 172. The body is at 0, 0. */
const wings = (upper: string, middle: string, lower: string) => `
  <path fill="${upper}" d="M3 2C8 -46 44 -90 88 -95C102 -96 106 -85 104 -70C98 -28 58 4 3 2z"/>
  <path fill="${middle}" d="M3 4C28 -22 62 -40 94 -36C104 -34 104 -22 97 -12C78 14 38 20 3 4z"/>
  <path fill="${lower}" d="M3 8C36 4 74 14 78 44C80 68 58 82 38 75C14 66 4 36 3 8z"/>`;

/** A butterfly centred on 0, 0. */
export const butterfly = (...colors: Parameters<typeof wings>) =>
  `<g>${wings(...colors)}</g><g transform="scale(-1 1)">${wings(...colors)}</g>`;

const faint = butterfly('#ffffff', '#e8edf0', '#fafcfd');

/** Shown at the left end of the screen header. */
export const appBars_Top = `<svg xmlns="http://www.w3.org/2000/svg" width="377" height="60" viewBox="0 0 377 60">
  <g opacity="0.2" transform="translate(32 29.5) rotate(3) scale(0.29)">${faint}</g>
</svg>`;

/** Shown behind the content of the menu screens. */
export const mariposaFondo = `<svg xmlns="http://www.w3.org/2000/svg" width="377" height="173" viewBox="0 0 377 173">
  <g opacity="0.5" transform="translate(110 94) rotate(-12) scale(0.8)">${faint}</g>
</svg>`;

/** Shown and animated by the loading cover. */
export const mariposaCarga = `<svg xmlns="http://www.w3.org/2000/svg" width="100" height="100" viewBox="-110 -117 220 220">
  ${butterfly('#0098DA', '#67c1e8', '#01569C')}
</svg>`;
