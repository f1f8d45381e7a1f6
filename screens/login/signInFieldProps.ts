/** What has to stand in the text fields of the sign-in. */
export const fieldRules = {
  documentNumber: { required: true, maxlength: 20 },
  password: { required: true, maxlength: 50 },
};

/** What they have in common. */
export const signInFieldProps = {
  colorErrorText: '#FFE9A8',
  verticalMargin: 0,
};
