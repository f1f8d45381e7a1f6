/** Markers of a template with their values. A marker that stands twice is named twice: the first place, then the second. */
export type TemplateValues = readonly (readonly [marker: string, value: string | number | null | undefined])[];

const escapeRegExp = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** Puts each value once, as it is, in the place of its marker. What a value holds is never taken for a marker. */
export function fillText(template: string, values: TemplateValues): string {
  // A marker can be the beginning of another one.
  const markers = [...new Set(values.map(([marker]) => marker))].sort((a, b) => b.length - a.length);
  if (markers.length === 0) return template;
  const left = [...values];
  return template.replace(new RegExp(markers.map(escapeRegExp).join('|'), 'g'), (found) => {
    const next = left.findIndex(([marker]) => marker === found);
    return next < 0 ? found : String(left.splice(next, 1)[0]?.[1] ?? '');
  });
}

/** Fills a template of HTML: a value shows as the text it is. */
export const fillHtml = (template: string, values: TemplateValues): string =>
  fillText(
    template,
    values.map(([marker, value]) => [
      marker,
      String(value ?? '').replace(/[&<>"']/g, (sign) => entities[sign] ?? sign),
    ]),
  );

/** Fills the subject of an e-mail, which is one line. */
export const fillSubject = (template: string, values: TemplateValues = []): string =>
  fillText(template, values).replace(/[\r\n]+/g, ' ');
