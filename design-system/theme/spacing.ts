/**
 * Defines the padding and corner radius of buttons and labels; `Medium` and `Big` share the same
 * padding.
 */
export const spacing = {
  paddignButton: {
    Little: { paddingVertical: 8, paddingHorizontal: 16 },
    Medium: { paddingVertical: 14, paddingHorizontal: 30 },
    Big: { paddingVertical: 14, paddingHorizontal: 30 },
  },
  paddinglabel: { paddingVertical: 15, paddingHorizontal: 34 },
  borderButton: { borderRadius: 15 },
};
