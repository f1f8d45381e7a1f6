/*
 * Computes an error text for each field of the adviser form, where an empty string means that the
 * field is fine. Contact details that equal the recorded ones, and pass the check for those, skip
 * the rules for new input.
 */
import {
  isUnchangedValidEmail,
  isUnchangedValidPhone,
  mailError,
  MESSAGES,
  phoneError,
  requiredError,
} from '@/app/forms';

interface Contact {
  celular: string;
  correoElectronico: string;
}

export interface FormValues extends Contact {
  department?: string;
  city?: string;
}

const MIN_PHONE_LENGTH = 6;

/**
 * The first non-empty text wins: a blank phone is "required", "30a" is too short, and `phoneError`
 * sees just phones of 6 or more characters.
 */
const newPhoneError = (phone: string) =>
  requiredError(phone) || (phone.length < MIN_PHONE_LENGTH ? MESSAGES.es.minlengthText : phoneError(phone));

export const findErrors = (recorded: Contact, { department, city, celular, correoElectronico: email }: FormValues) => ({
  department: requiredError(department),
  city: requiredError(city),
  celular: isUnchangedValidPhone(recorded.celular, celular) ? '' : newPhoneError(celular),
  correoElectronico: isUnchangedValidEmail(recorded.correoElectronico, email)
    ? ''
    : requiredError(email) || mailError(email),
});
