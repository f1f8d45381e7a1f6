/*
 * Draws a person and a hand with a phone inside a round background, with speech bubbles and two
 * badges around them, as an SVG string. Each figure is drawn around or from its own origin, and
 * `at` moves it to its place. The order of the parts decides what covers what.
 */
import { blue, box, coral, deepBlue, disc, green, mist, picture, skin, sky } from './parts';

const shade = '#D39C7B';

/**
 * Centred on the origin, so that it turns around its middle together with the hand.
 */
const phone =
  box(-42, -78, 84, 156, deepBlue, 13) +
  box(-36, -70, 72, 140, '#ffffff', 7) +
  box(-36, -70, 72, 30, blue, 7) +
  disc(0, -12, 19, mist) +
  `<path d="M-9 -12h5l3 -7l4 13l3 -6h4" fill="none" stroke="${blue}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>` +
  box(-26, 18, 52, 8, mist, 4) +
  box(-26, 33, 52, 8, mist, 4) +
  box(-26, 48, 32, 8, mist, 4);

const palm = `<path d="M-46 150L-50 62C-52 36 -44 20 -30 14L40 10C50 30 50 60 46 84L34 150z" fill="${shade}"/>`;
/**
 * The fingers start at x = 30 and the phone ends at 42, so they reach 12 units over its edge. The
 * radius of 8.5 is half their height, which rounds the ends fully.
 */
const fingers = [-6, 14, 34, 53].map((y) => box(30, y, 24, 17, skin, 8.5)).join('');
const thumb = `<path d="M-52 62C-56 36 -54 8 -44 -10C-39 -18 -27 -14 -28 -4C-29 14 -30 30 -24 46C-16 62 -14 76 -18 92z" fill="${skin}"/>`;
const sleeve = `<path d="M-60 96L46 96L54 200H-66z" fill="${sky}"/>`;

const person =
  `<path d="M-66 120C-66 62 -40 44 0 44S66 62 66 120V170H-66z" fill="${blue}"/>` +
  `<path d="M-17 46C-12 58 12 58 17 46V20H-17z" fill="${shade}"/>` +
  `<path d="M-33 -6A33 34 0 0 1 33 -6C35 12 30 20 24 22H-24C-30 20 -35 12 -33 -6z" fill="#8E979D"/>` +
  `<ellipse cy="4" rx="25" ry="29" fill="${skin}"/>` +
  `<path d="M-27 -2C-26 -30 26 -30 27 -2C20 -6 12 -12 6 -19C0 -12 -16 -5 -27 -2z" fill="#A7AFB4"/>` +
  disc(-9, 5, 2.4, '#4F4F4F') +
  disc(9, 5, 2.4, '#4F4F4F') +
  '<path d="M-8 16Q0 23 8 16" fill="none" stroke="#4F4F4F" stroke-width="2.2" stroke-linecap="round"/>';

const heart =
  disc(0, 0, 31, '#ffffff') +
  `<path d="M0 17C-12 8 -19 1 -19 -7C-19 -13 -14 -17 -9 -17C-5 -17 -2 -15 0 -11C2 -15 5 -17 9 -17C14 -17 19 -13 19 -7C19 1 12 8 0 17z" fill="${coral}"/>` +
  '<path d="M-13 -3h7l3 -5l5 10l3 -5h8" fill="none" stroke="#ffffff" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/>';

/**
 * The case and both bars of the cross are centred at y = 2. Move them together.
 */
const medicalCase =
  disc(0, 0, 31, '#ffffff') +
  `<path d="M-7 -11V-15H7V-11" fill="none" stroke="${green}" stroke-width="3.5" stroke-linejoin="round"/>` +
  box(-18, -11, 36, 26, green, 5) +
  box(-2.5, -6, 5, 16, '#ffffff', 1) +
  box(-8, -0.5, 16, 5, '#ffffff', 1);

const bubbles =
  `<path d="M12 0H74A12 12 0 0 1 86 12V34A12 12 0 0 1 74 46H28L14 58V46H12A12 12 0 0 1 0 34V12A12 12 0 0 1 12 0z" fill="${blue}"/>` +
  [24, 43, 62].map((x) => disc(x, 23, 4.5, '#ffffff')).join('') +
  `<g transform="translate(58 56)"><path d="M10 0H54A10 10 0 0 1 64 10V28A10 10 0 0 1 54 38H52V48L40 38H10A10 10 0 0 1 0 28V10A10 10 0 0 1 10 0z" fill="#ffffff"/>` +
  `${box(12, 11, 40, 5, sky, 2.5)}${box(12, 22, 26, 5, sky, 2.5)}</g>`;

/**
 * The part is turned around its own origin first and then moved, so `turn` doesn't affect its
 * place. Negative degrees turn it to the left.
 */
const at = (x: number, y: number, part: string, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${part}</g>`;

/**
 * The clip circle equals the disc, so change both together. It cuts off the person and the sleeve,
 * which would otherwise reach y = 402 and beyond, into the space for the page dots. The palm comes
 * before the phone and the fingers after it, so that the hand seems to hold it. The badges follow
 * the closing tag because they may cross the circle's edge.
 */
export const welcome = picture(
  `<defs><clipPath id="round"><circle cx="187" cy="190" r="166"/></clipPath></defs>`,
  disc(187, 190, 166, mist),
  `<g clip-path="url(#round)">`,
  at(262, 232, person),
  at(126, 206, palm + phone + fingers + thumb + sleeve, -5),
  '</g>',
  at(160, 38, bubbles),
  at(50, 88, heart),
  at(322, 158, medicalCase),
);
