import { ask } from './standInDialog.web';
import { isAllowedUrl } from './urlSchemes';

/** Shows what a phone would hand to its dialler or its maps. */
async function standInForPhone(address: string): Promise<boolean> {
  const number = /^tel(?:prompt)?:(.*)/i.exec(address)?.[1];
  const answer = await ask({
    name: 'otherApp',
    title: number ? 'Tu teléfono abriría el marcador' : 'Tu teléfono abriría los mapas',
    text: (number ?? address).replaceAll('%20', ' ').replaceAll('%23', '#'),
    answers: [['opened', 'Cerrar']],
    outcomes: [['missing', 'No hay ninguna aplicación para abrirlo']],
    dismissed: 'opened',
  });
  return answer === 'opened';
}

/** Opens a web page beside the app, and hands an e-mail to the system. */
export async function openUrl(address: string): Promise<boolean> {
  if (!isAllowedUrl(address)) return false;
  if (/^(tel|telprompt|geo|maps):/i.test(address)) return standInForPhone(address);
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  else window.location.assign(address);
  return true;
}

/** A page cannot open the browser's settings. */
export const openSettings = async (): Promise<boolean> => false;
