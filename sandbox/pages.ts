/*
 * Finds the content for URLs that are not operations: booking pages, short texts, sample PDFs,
 * pictures and the files of the app's build. `findPage` chooses by the first part of the path and
 * builds the answer with `html`, `pdf` or `staticFile`. It returns undefined for whatever it does
 * not provide, and the server then passes the request to the dispatcher.
 */
import { join } from 'node:path';

import { pdf } from './pdf';
import { staticFile, type StaticFile } from './staticFiles';

const pictures = join(__dirname, 'pictures');

/** External pages that the app opens, by the last part of their URL. */
const pages: Record<string, { title: string; text: string[] }> = {
  portal: {
    title: 'Portal de afiliados',
    text: ['Consulta aquí los trámites, las noticias y los canales de atención de la aseguradora.'],
  },
  terms: {
    title: 'Términos y condiciones',
    text: [
      'El uso de la aplicación es personal. El afiliado responde por la reserva de su contraseña y de los códigos que recibe.',
      'La información que se consulta corresponde a la afiliación vigente y puede cambiar sin previo aviso.',
    ],
  },
  'biometric-terms': {
    title: 'Términos de ingreso con biometría',
    text: [
      'La huella y el rostro nunca salen del teléfono. La aplicación solo sabe si el teléfono reconoció a su dueño.',
      'Puedes desactivar este ingreso en cualquier momento.',
    ],
  },
  'terms-and-data': {
    title: 'Términos y datos personales',
    text: [
      'Quien usa la aplicación acepta sus términos y el tratamiento de sus datos personales.',
      'Los textos completos están en el portal de afiliados.',
    ],
  },
  'data-protection': {
    title: 'Protección de datos personales',
    text: [
      'Los datos personales se usan para administrar la afiliación y prestar los servicios de salud.',
      'Puedes conocer, actualizar y rectificar tus datos por cualquiera de los canales de atención.',
    ],
  },
  premium: {
    title: 'Plan premium',
    text: ['Conoce la red de especialistas, las coberturas y los beneficios del plan premium.'],
  },
  videos: { title: 'Video tutorial', text: ['Aquí se reproduce el video.'] },
  whatsapp: { title: 'Chat de atención', text: ['Un asesor te responderá en este chat.'] },
  pse: { title: 'Pagos PSE', text: ['Elige tu banco para continuar con el pago.'] },
  aval: { title: 'Portal de pagos Aval', text: ['Ingresa la referencia de tu factura para continuar con el pago.'] },
};

/** The booking site identifies the member only by the document number in the URL. */
const customerPage = /^\/booking\/(?:trabenza\/findCustomer\/external\/\d+|customer)\/(\w+)(?:\/30)?$/;

/**
 * `html` inserts its texts unescaped. The number fits in because `customerPage` captures only
 * letters, digits and underscores; a wider pattern would need escaping here.
 */
const bookingPage = (documentNumber: string) => ({
  title: 'Citas médicas',
  text: [
    `Estas son las citas del documento ${documentNumber}.`,
    'Para una nueva, elige la especialidad, la sede y la hora.',
  ],
});

/**
 * The keys are the names below /pages/, the values the titles printed in the generated PDFs.
 */
const documents: Record<string, string> = {
  'data-policy.pdf': 'Política de tratamiento de datos personales',
  'pharmacies.pdf': 'Farmacias de la red',
};

/**
 * The name must end at a slash or at the end of the text: "/files/a" is a service, "/filesystem"
 * is not. The server also uses this to decide which answers other origins may read.
 */
export const isService = (url: string) => /^\/(gateway|files|tickets|outside|relay|cdn)(\/|$)/.test(url);

export async function findPage(url: string, dist?: string): Promise<StaticFile | undefined> {
  // The base only makes a relative URL parseable. Taking `pathname` drops the query.
  const { pathname } = new URL(url, 'http://localhost');
  // "/pages/terms" splits into an empty text, "pages" and "terms", so the first element is
  // skipped.
  const [, folder = '', name = ''] = pathname.split('/');
  if (folder === 'booking') {
    const customer = customerPage.exec(pathname)?.[1];
    return customer ? html(bookingPage(customer)) : undefined;
  }
  if (folder === 'pages') {
    // Removes the prefix, so "/pages/pictures/center.png" is looked up as "/center.png" in the
    // pictures folder.
    if (name === 'pictures') return staticFile(pictures, pathname.slice('/pages/pictures'.length));
    const title = documents[name];
    if (title) return { body: pdf(title, ['Documento de muestra.']), headers: { 'Content-Type': 'application/pdf' } };
    return pages[name] && html(pages[name]);
  }
  // Without this, a GET for an operation would receive the app's start page instead of reaching
  // the dispatcher.
  if (!dist || isService(pathname) || folder === 'control') return undefined;
  // A path without an extension is a screen of the app and gets index.html, so reloading it works.
  // A path such as "/main.js" is read as a file, and if it is missing the result is undefined, not
  // the start page.
  const isFile = /\.\w+$/.test(pathname);
  return staticFile(dist, isFile ? pathname : '/index.html');
}

/**
 * Defined after `findPage`, which works because `findPage` is called only once the module has
 * loaded.
 */
const html = ({ title, text }: { title: string; text: string[] }): StaticFile => ({
  headers: { 'Content-Type': 'text/html; charset=utf-8' },
  body: Buffer.from(`<!DOCTYPE html>
<html lang="es">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>body { margin: 2rem auto; max-width: 40rem; padding: 0 1rem; font: 1rem/1.5 sans-serif; color: #333; background: #fff }</style>
</head>
<body>
<h1>${title}</h1>
${text.map((paragraph) => `<p>${paragraph}</p>`).join('\n')}
</body>
</html>`),
});
