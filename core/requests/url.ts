/**
 * Escapes a value for its place in an address. What `encodeURI` would do to it anyway is done here already,
 * and the characters that would end a segment or a query value are escaped too.
 */
function escapeValue(value: unknown): string {
  const text = String(value ?? null).replace(/[\ud800-\udfff]/gu, '\ufffd');
  return encodeURI(text).replace(/[/?#&=+;]/g, encodeURIComponent);
}

/** The value as exactly one segment of a path. A missing one, and one that would climb the path, is "null". */
export function encodePathSegment(value: unknown): string {
  const segment = escapeValue(value);
  return segment === '.' || segment === '..' ? 'null' : segment;
}

/** The address with the record's members as its query. */
export function withQuery(url: string, record: Record<string, unknown>): string {
  const query = Object.entries(record).map(([name, value]) => `${name}=${escapeValue(value)}`);
  return `${url}${url.includes('?') ? '&' : '?'}${query.join('&')}`;
}

/** "name/value/" for each name. */
export const getFullParams = (names: readonly string[], values: Record<string, unknown>): string =>
  names.map((name) => `${name}/${encodePathSegment(values[name])}/`).join('');
