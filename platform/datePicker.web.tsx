/** A browser's own picker opens only from a field of its own; a calendar of the app takes its place. */
export const SystemDatePicker = null;
