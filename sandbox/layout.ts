/** Describes a body with all of its fields. */
export type Layout = string | RegExp | ((value: unknown) => boolean) | Layout[] | { [name: string]: Layout };

/**
 * Compares lists and objects field by field, and additional fields are refused: [/^a/] accepts
 * ['ab'], but neither [] nor ['ab', 'c']. A field with the wrong name reaches its layout as
 * undefined, so a function in the layout must cope with that.
 */
export function matchesLayout(value: unknown, layout: Layout): boolean {
  if (typeof layout === 'string') return value === layout;
  if (typeof layout === 'function') return layout(value);
  if (layout instanceof RegExp) return typeof value === 'string' && layout.test(value);
  if (typeof value !== 'object' || !value || Array.isArray(value) !== Array.isArray(layout)) return false;
  const fields = Object.entries(layout);
  return (
    Object.keys(value).length === fields.length &&
    fields.every(([name, field]) => matchesLayout((value as Record<string, unknown>)[name], field))
  );
}
