const asList = (value: unknown): unknown[] => (value === '' ? [] : [value].flat().filter((entry) => entry !== null));

/**
 * Turns the named fields into lists, at any depth, and removes null values. The insurer's services may send a single
 * record in place of a list, and "" in place of an empty one.
 */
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

/** Replaces undefined with null, which the insurer's services expect for missing values. */
export const undefinedToNull = <Body>(body: Body): Body =>
  JSON.parse(JSON.stringify(body, (_name, value) => value ?? null));
