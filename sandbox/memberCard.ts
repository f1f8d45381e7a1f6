/*
 * Draws a member's card as a PNG. The data of the person and the contract is placed in an SVG
 * document, which resvg then renders with the two weights of the font. The WebAssembly module and
 * the fonts are loaded for the first card and kept in `fontOptions` for later ones.
 */
import { readFileSync } from 'node:fs';

import { initWasm, Resvg } from '@resvg/resvg-wasm';
import dayjs from 'dayjs';

import type { ContractRecord, Person } from './members';

const read = (path: string) => readFileSync(require.resolve(path));

const font = (weight: '400Regular' | '700Bold') => read(`@expo-google-fonts/figtree/${weight}/Figtree_${weight}.ttf`);

/**
 * Holds the promise rather than its result, so cards requested at the same time share one load.
 * `initWasm` must not run twice.
 */
let fontOptions: Promise<{ fontBuffers: Buffer[] }> | undefined;

const loadRenderer = async () => {
  await initWasm(read('@resvg/resvg-wasm/index_bg.wasm'));
  return { fontBuffers: [font('400Regular'), font('700Bold')] };
};

const text = (x: number, y: number, size: number, content: string, isBold = false) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${isBold ? 700 : 400}">${content}</text>`;

const field = (x: number, y: number, label: string, value: string) =>
  text(x, y, 28, label) + text(x, y + 42, 36, value, true);

const svg = (person: Person, contract: ContractRecord) => {
  // `join` turns an absent second name into "", and `trim` removes the space this leaves.
  const names = [
    [person.primerNombre, person.segundoNombre],
    [person.primerApellido, person.segundoApellido],
  ].map((parts) => parts.join(' ').trim());
  // Both lines get the size that suits the longer one. Up to 26 characters keep 52, while 28 give
  // 1400 / 28 = 50 and 35 give 40.
  const nameSize = Math.min(52, ...names.map(({ length }) => 1400 / length));
  // Null and "" both leave out the field "Vigente hasta".
  const end = contract.fechaFinVigencia;
  const document = `${person.tipoIdentificacion} ${person.numIdentificacion}`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="960" height="540" viewBox="0 0 960 540">
  <defs><linearGradient id="ground" x1="0" y1="0" x2="1" y2="1">
    <stop stop-color="#01569c"/><stop offset="1" stop-color="#0098da"/>
  </linearGradient></defs>
  <rect width="960" height="540" fill="url(#ground)"/>
  <circle cx="850" cy="90" r="230" fill="#fff" opacity="0.08"/>
  <circle cx="960" cy="300" r="190" fill="#fff" opacity="0.08"/>
  <g font-family="Figtree" fill="#fff">
    ${text(56, 80, 32, contract.namePlan)}
    ${names.map((name, line) => text(56, 166 + 58 * line, nameSize, name, true)).join('')}
    ${field(56, 300, 'Documento', document)}
    ${field(520, 300, 'Contrato', contract.numContrato)}
    ${field(56, 430, 'Afiliado desde', dayjs(contract.fechaInicioVigencia).format('DD/MM/YYYY'))}
    ${end ? field(520, 430, 'Vigente hasta', dayjs(end).format('DD/MM/YYYY')) : ''}
  </g>
</svg>`;
};

export async function memberCard(person: Person, contract: ContractRecord): Promise<Buffer> {
  fontOptions ??= loadRenderer();
  // `await` comes before the constructor runs, which needs the initialised module.
  const drawing = new Resvg(svg(person, contract), { font: await fontOptions });
  const picture = drawing.render();
  const png = Buffer.from(picture.asPng());
  // The drawing and the picture hold memory inside the WebAssembly module, so they are released
  // once the PNG has been copied into a buffer.
  picture.free();
  drawing.free();
  return png;
}
