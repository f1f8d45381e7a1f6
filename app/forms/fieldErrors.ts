import { validTelefonoCelular } from '@/core/requests';
import { parsedParameter } from '@/core/store';

import { MESSAGES, RULES } from './rules';

const { maxlength, numbers, email } = MESSAGES.es;

export const requiredError = (value?: string): string =>
  value ? '' : parsedParameter('MSG_VALIDATE_REQUIRED_FIELD').required;

export const lengthError = (text: string, most: number): string => (text.length > most ? maxlength : '');

/** For what is made of digits alone, and may be empty. */
export const digitsError = (text: string, most: number, message = numbers): string =>
  lengthError(text, most) || (validTelefonoCelular(text) ? message : '');

/** What is on record passes while it is unchanged: nobody can correct one thing by getting stuck at another. */
export const errorIfChanged = (recorded: string, typed: string, check: (text: string) => string): string =>
  recorded && typed === recorded ? '' : check(typed);

/** Whether a phone number is the one on record, however that is written. It has brought messages so far. */
export const isUnchangedValidPhone = (recorded: string, typed: string): boolean =>
  typed === recorded && /^(\D*\d){10,13}\D*$/.test(typed);

/** The same of an e-mail address. Nothing can be sent to a text like "NO TIENE". */
export const isUnchangedValidEmail = (recorded: string, typed: string): boolean =>
  typed === recorded && typed.includes('@');

export const phoneError = (phone: string): string => digitsError(phone, 13);

export const mailError = (address: string, most = 100): string =>
  lengthError(address, most) || (RULES.email.test(address) ? '' : email);
