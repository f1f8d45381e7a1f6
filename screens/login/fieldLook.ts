/** What the text fields of the sign-in have in common. */
export const fieldLook = {
  paramsValidate: { required: true, maxlength: 20 },
  colorErrorText: '#FFE9A8',
  verticalMargin: 0,
};
