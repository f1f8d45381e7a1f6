/** When the request is sent, `encodeUrl` leaves these escapes unchanged, so that nothing is escaped twice. */
function escapeValue(value: unknown): string {
  const text = String(value ?? null).replace(/[\ud800-\udfff]/gu, '\ufffd');
  return encodeURI(text).replace(/[/?#&=+;]/g, encodeURIComponent);
}

/** Escapes a value as a single path segment. A missing value, "." and ".." become "null". */
export function encodePathSegment(value: unknown): string {
  const segment = escapeValue(value);
  return segment === '.' || segment === '..' ? 'null' : segment;
}

export function withQuery(url: string, record: Record<string, unknown>): string {
  const query = Object.entries(record).map(([name, value]) => `${name}=${escapeValue(value)}`);
  return `${url}${url.includes('?') ? '&' : '?'}${query.join('&')}`;
}

export const getFullParams = (names: readonly string[], values: Record<string, unknown>): string =>
  names.map((name) => `${name}/${encodePathSegment(values[name])}/`).join('');
