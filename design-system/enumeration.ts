/**
 * Maps each name to itself, with a literal type per member.
 */
export function enumeration<Name extends string>(...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, name])) as { readonly [Member in Name]: Member };
}
