/** Orders records by a field, character by character: small letters come after all capitals, and accented ones last. */
export const byText =
  <Field extends string>(field: Field) =>
  (one: Record<Field, string>, other: Record<Field, string>): number =>
    Number(one[field] > other[field]) - Number(one[field] < other[field]);
