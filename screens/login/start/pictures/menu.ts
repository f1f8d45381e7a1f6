/*
 * Draws an open side menu as an SVG string: a grey sheet, a white panel over its left part, a blue
 * header and twelve entries with icons. Later parts are painted over earlier ones, so the
 * backgrounds come first. The string is built once, on import.
 */
import { blue, box, grey, icon, line, picture, portrait, sheet, text } from './parts';

/**
 * The first item must be a key of `icons` in "parts.ts", or `icon` throws during import.
 */
const entries = [
  ['Laboratorios', 'Resultados médicos'],
  ['Calendarioagenda', 'Citas'],
  ['Autorizaciones', 'Autorizaciones'],
  ['MisPlanes', 'Afiliaciones'],
  ['DirectorioDeOficinas', 'Red de atención'],
  ['MisDatos', 'Mis datos'],
  ['TramitesYCertificados', 'Certificados'],
  ['OrdenesMedicas', 'Normatividad'],
  ['ConfigurarPerfil', 'Configuración App'],
  ['GuiaNavegacion', 'Ayuda'],
  ['Pc', 'Oficina Virtual'],
  ['CerrarSesion', 'Cerrar sesión'],
] as const;

export const menu = picture(
  sheet(54, 12, 267, 350),
  box(54, 12, 267, 350, '#C9D3DA', 16),
  `<path d="M54 346V28A16 16 0 0 1 70 12H276V362H70A16 16 0 0 1 54 346z" fill="#ffffff"/>`,
  `<path d="M54 70V28A16 16 0 0 1 70 12H276V70z" fill="${blue}"/>`,
  text(70, 31, 'EPS', { size: 15, color: '#ffffff', bold: true }),
  text(70, 46, 'Régimen contributivo', { size: 12, color: '#ffffff' }),
  text(70, 61, 'Estado - Habilitado', { size: 12, color: '#ffffff' }),
  portrait(248, 41, 18),
  ...entries.map(([drawing, label], index) => {
    // The last entry has y = 76 + 11 * 21.5 = 312.5, so its icon ends at 328.5, just above the
    // rule at 338.
    const y = 76 + index * 21.5;
    return icon(drawing, 70, y + 1, 15) + text(95, y + 13.5, label);
  }),
  box(70, 338, 190, 1, line),
  text(70, 353, 'Última visita: 12/03/2026 9:40 a. m.', { size: 11, color: grey }),
);
