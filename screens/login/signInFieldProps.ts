/**
 * Holds input limits and display settings for the sign-in fields as constants.
 */
export const fieldRules = {
  documentNumber: { required: true, maxlength: 20 },
  password: { required: true, maxlength: 50 },
};

export const signInFieldProps = {
  colorErrorText: '#FFE9A8',
  verticalMargin: 0,
};
