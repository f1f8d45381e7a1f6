/*
 * Opens allowed URLs in the browser. Phone and map links open a dialog that stands for the other
 * app, and the answer chosen there becomes the result.
 */
import { ask } from './standInDialog.web';
import { isAllowedUrl } from './urlSchemes';

async function simulatePhone(url: string): Promise<boolean> {
  // "tel:%23123" gives "%23123", shown as "#123". A map link gives undefined, so its whole URL is
  // shown.
  const number = /^tel(?:prompt)?:(.*)/i.exec(url)?.[1];
  const answer = await ask({
    name: 'otherApp',
    title: number ? 'Tu teléfono abriría el marcador' : 'Tu teléfono abriría los mapas',
    text: (number ?? url).replaceAll('%20', ' ').replaceAll('%23', '#'),
    answers: [['opened', 'Cerrar']],
    outcomes: [['missing', 'No hay ninguna aplicación para abrirlo']],
    dismissed: 'opened',
  });
  return answer === 'opened';
}

export async function openUrl(url: string): Promise<boolean> {
  if (!isAllowedUrl(url)) return false;
  if (/^(tel|telprompt|geo|maps):/i.test(url)) return simulatePhone(url);
  // With `noopener`, `window.open` returns null even on success, so the result can't depend on it.
  if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
  else window.location.assign(url);
  return true;
}

/** A web page can't open the browser's settings. */
export const openSettings = async (): Promise<boolean> => false;
