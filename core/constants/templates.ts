/** Markers of a template with their values. If a marker occurs twice, add an entry for each occurrence, in order. */
export type TemplateValues = readonly (readonly [marker: string, value: string | number | null | undefined])[];

const escapeRegExp = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/**
 * Replaces one occurrence of a marker for each entry of `values`. The values are not escaped, and markers inside them
 * are not replaced.
 */
export function fillText(template: string, values: TemplateValues): string {
  // Longest first, because a marker can be the beginning of another one.
  const markers = [...new Set(values.map(([marker]) => marker))].sort((a, b) => b.length - a.length);
  if (markers.length === 0) return template;
  const remaining = [...values];
  return template.replace(new RegExp(markers.map(escapeRegExp).join('|'), 'g'), (found) => {
    const index = remaining.findIndex(([marker]) => marker === found);
    return index < 0 ? found : String(remaining.splice(index, 1)[0]?.[1] ?? '');
  });
}

/** Fills an HTML template. The values are escaped. */
export const fillHtml = (template: string, values: TemplateValues): string =>
  fillText(
    template,
    values.map(([marker, value]) => [
      marker,
      String(value ?? '').replace(/[&<>"']/g, (character) => entities[character] ?? character),
    ]),
  );

/** Fills the subject of an e-mail, which must not contain line breaks. */
export const fillSubject = (template: string, values: TemplateValues = []): string =>
  fillText(template, values).replace(/[\r\n]+/g, ' ');
