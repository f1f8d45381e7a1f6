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

export interface AdviserForm extends Contact {
  department?: string;
  city?: string;
}

const SHORTEST_PHONE = 6;

const newPhoneError = (phone: string) =>
  requiredError(phone) || (phone.length < SHORTEST_PHONE ? MESSAGES.es.minlengthText : phoneError(phone));

/** What each field is told that is not filled in as it should be. */
export const findErrors = (
  recorded: Contact,
  { department, city, celular, correoElectronico: address }: AdviserForm,
) => ({
  department: requiredError(department),
  city: requiredError(city),
  celular: isUnchangedValidPhone(recorded.celular, celular) ? '' : newPhoneError(celular),
  correoElectronico: isUnchangedValidEmail(recorded.correoElectronico, address)
    ? ''
    : requiredError(address) || mailError(address),
});
