import { MESSAGES, RULES } from '@/app/forms';
import { validTelefonoCelular } from '@/core/requests';
import { parsedParameter } from '@/core/store';

export interface AdviserForm {
  department?: string;
  city?: string;
  celular: string;
  correoElectronico: string;
}

const { maxlength, minlengthText, numbers, email } = MESSAGES.es;

const requiredError = (value?: string): string =>
  value ? '' : parsedParameter('MSG_VALIDATE_REQUIRED_FIELD').required;

function phoneError(phone: string): string {
  if (phone.length > 13) return maxlength;
  if (phone.length < 6) return minlengthText;
  return validTelefonoCelular(phone) ? numbers : '';
}

function mailError(address: string): string {
  if (address.length > 100) return maxlength;
  return RULES.email.test(address) ? '' : email;
}

/** What each field is told that is not filled in as it should be. */
export const findErrors = ({ department, city, celular, correoElectronico }: AdviserForm) => ({
  department: requiredError(department),
  city: requiredError(city),
  celular: requiredError(celular) || phoneError(celular),
  correoElectronico: requiredError(correoElectronico) || mailError(correoElectronico),
});
