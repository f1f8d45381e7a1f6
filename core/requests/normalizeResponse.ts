const asList = (value: unknown): unknown[] => (value === '' ? [] : [value].flat().filter((entry) => entry !== null));

/**
 * A body in which each of the named fields is a list, at any depth. The insurer's services send a lone record where a list
 * is meant, "" for an empty one, and null for what they lack, which is left out here.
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

/**
 * What goes back to the insurer, with null for all that it lacks, at any depth: as it was before `normalizeResponse`.
 */
export const undefinedToNull = <Body>(body: Body): Body =>
  JSON.parse(JSON.stringify(body, (_name, value) => value ?? null));
