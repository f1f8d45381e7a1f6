/*
 * Builds the complete HTML of the account deletion e-mail as one string when the module loads.
 * Small helpers return markup fragments, which are nested from the inside out: paragraphs and
 * pictures go into rows, rows into a white table, and that table into a grey one filling the
 * width. The literal `{nombreCompleto}` stays in the finished string, because nothing here fills
 * it in.
 */
import { settings } from '@/core/environment';

/**
 * The width attribute gives the intended size in pixels, while the style lets the picture shrink
 * on narrow screens.
 */
const picture = (name: string, alt: string, width: number) =>
  `<img src="${settings.MAIL_PICTURES_URL}/${name}.png" alt="${alt}" width="${width}" style="display:block;max-width:100%;height:auto;border:0">`;

/**
 * The text goes in as markup, which is what lets one paragraph use `<strong>`.
 */
const paragraph = (text: string) => `<p style="margin:0 0 20px">${text}</p>`;

// Some e-mail apps support tables and inline styles, but little else.
const table = (style: string, content: string) =>
  `<table role="presentation" width="100%" cellpadding="0" cellspacing="0" border="0" style="${style}">${content}</table>`;

/**
 * Makes exactly one cell, so the footer with two pictures side by side writes its own `<tr>`.
 */
const row = (style: string, content: string) => `<tr><td style="${style}">${content}</td></tr>`;

/**
 * The white table is at most 600 pixels wide, the same as the banner. Each list is joined with an
 * empty string, since an array placed directly in a template would add commas.
 */
export const accountDeletionMail = [
  '<!DOCTYPE html><html lang="es"><head><meta charset="utf-8">',
  '<meta name="viewport" content="width=device-width,initial-scale=1">',
  '<title>Solicitud eliminación cuenta usuario</title></head><body style="margin:0;background:#eeeeee">',
  table(
    'background:#eeeeee',
    row(
      'padding:24px 12px',
      table(
        'max-width:600px;margin:0 auto;background:#ffffff',
        [
          row('', picture('banner', 'EPS Arvelia', 600)),
          row(
            'padding:32px 40px 12px;font:16px/24px Arial,Helvetica,sans-serif;color:#444444',
            [
              paragraph('Estimad@ {nombreCompleto}'),
              paragraph(
                'Hemos recibido tu solicitud de eliminar la cuenta registrada en los canales Web y App de Trabenza y/o Quelbrin.',
              ),
              paragraph(
                'La eliminación se realizará en un transcurso de <strong>10 días hábiles</strong>. Cumplidos estos días, te enviaremos a tu correo electrónico la confirmación de la eliminación de tu cuenta.',
              ),
              paragraph('Cordialmente,'),
            ].join(''),
          ),
          row(
            'padding:0 40px 32px',
            table(
              '',
              `<tr><td>${picture('supervision', 'Vigilado', 120)}</td><td align="right">${picture('logo', 'Trabenza', 160)}</td></tr>`,
            ),
          ),
        ].join(''),
      ),
    ),
  ),
  '</body></html>',
].join('');
