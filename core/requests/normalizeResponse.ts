const asList = (value: unknown): unknown[] => (value === '' ? [] : [value].flat().filter((entry) => entry !== null));

/** The insurer's services may send a single record instead of a list, and "" instead of an empty one. */
export function normalizeResponse(body: unknown, lists: readonly string[] = []): unknown {
  if (Array.isArray(body)) return body.map((entry) => normalizeResponse(entry, lists));
  if (typeof body !== 'object' || body === null) return body;
  return Object.fromEntries(
    Object.entries(body)
      .map(([name, value]) => [name, lists.includes(name) ? asList(value) : value] as const)
      .filter(([, value]) => value !== null)
      .map(([name, value]) => [name, normalizeResponse(value, lists)]),
  );
}

/** The insurer's services expect null for missing values. */
export const undefinedToNull = <Body>(body: Body): Body =>
  JSON.parse(JSON.stringify(body, (_name, value) => value ?? null));
