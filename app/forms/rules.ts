import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import { validationMessages } from '@/core/constants/common';

dayjs.extend(customParseFormat);

// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Test = (parameter: any, value: any) => boolean;

const isLongerThan: Test = (length, value) => {
  if (length == null) throw new Error('ERROR: It is not a valid length, checkout your minlength settings.');
  return value.length > length;
};

const isNoLongerThan: Test = (length, value) => {
  if (length == null) throw new Error('ERROR: It is not a valid length, checkout your maxlength settings.');
  return value.length <= length;
};

const isSet: Test = (_parameter, value) => Boolean(value);

/** Accepts short passwords: the member is first asked for a longer one, and only then for missing characters. */
const onceLongEnough =
  (pattern: RegExp): Test =>
  (_parameter, value) =>
    value.length < 8 || pattern.test(value);

export const RULES = {
  letters: /^[A-Za-zñÑáéíóúÁÉÍÓÚ\s]+$/,
  alphanumeric: /^[A-Za-zñÑáéíóúÁÉÍÓÚ\d\-_\s]+$/,
  required: /\S/,
  numbers: /^\d*(\.\d*)?$/,
  onlynumbers: /^\d+$/,
  email: /^[a-zA-Z0-9._-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}$/,

  date: (format = 'YYYY-MM-DD', value) => dayjs(value, format).isValid(),
  minlength: isLongerThan,
  minlengthText: isLongerThan,
  maxlength: isNoLongerThan,
  maxlengthText: isNoLongerThan,
  confirm_password: (password, value) => value === password,
  // Uses `!=` because the identification can be a number, while the value is a string.
  // eslint-disable-next-line eqeqeq
  equalsIdentification: (identification, value) => !identification || !value || value != identification,
  check: isSet,
  checkBoxes: isSet,
  textUppercase: onceLongEnough(/[A-ZÑ]/),
  textLowerCase: onceLongEnough(/[a-zñ]/),
  textContainsNumbers: onceLongEnough(/\d/),
} satisfies Record<string, RegExp | Test>;

export const DEVICE_LOCAL = 'es';

export const MESSAGES = {
  es: {
    ...validationMessages,
    // These changes are not in `validationMessages`, because that is also the built-in `MSG_VALIDATE_REQUIRED_FIELD`.
    maxlength: 'El numero de caracteres supera el limite permitido. ',
    maxlengthText: 'El numero de caracteres supera el limite permitido. ',
    confirm_password: 'La contraseña actual no coincide. Verifica y vuelve a intentarlo.',
    textLowerCase: 'Tu contraseña no cumple con los criterios de seguridad. Vuelve a intentarlo. ',
  },
};
