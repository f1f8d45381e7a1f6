/** Browsers open their date picker only from their own date fields, so the app shows its own calendar. */
export const SystemDatePicker = null;
