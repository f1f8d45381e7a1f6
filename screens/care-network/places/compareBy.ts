/** Compares a field by character codes: upper case first, then lower case, then accented letters. */
export const compareBy =
  <Field extends string>(field: Field) =>
  (one: Record<Field, string>, other: Record<Field, string>): number =>
    Number(one[field] > other[field]) - Number(one[field] < other[field]);
