import { mailError, MESSAGES, phoneError, requiredError } from '@/app/forms';

export interface AdviserForm {
  department?: string;
  city?: string;
  celular: string;
  correoElectronico: string;
}

const SHORTEST_PHONE = 6;

/** What each field is told that is not filled in as it should be. */
export const findErrors = ({ department, city, celular, correoElectronico }: AdviserForm) => ({
  department: requiredError(department),
  city: requiredError(city),
  celular:
    requiredError(celular) || (celular.length < SHORTEST_PHONE ? MESSAGES.es.minlengthText : phoneError(celular)),
  correoElectronico: requiredError(correoElectronico) || mailError(correoElectronico),
});
