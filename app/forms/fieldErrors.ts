import { validTelefonoCelular } from '@/core/requests';
import { parsedParameter } from '@/core/store';

import { MESSAGES, RULES } from './rules';

const { maxlength, numbers, email } = MESSAGES.es;

export const requiredError = (value?: string): string =>
  value ? '' : parsedParameter('MSG_VALIDATE_REQUIRED_FIELD').required;

export const lengthError = (text: string, maxLength: number): string => (text.length > maxLength ? maxlength : '');

/** For optional values that consist only of digits. */
export const digitsError = (text: string, maxLength: number, message = numbers): string =>
  lengthError(text, maxLength) || (validTelefonoCelular(text) ? message : '');

/** Accepts an unchanged value from the record, so that an old mistake does not block other corrections. */
export const errorIfChanged = (recorded: string, typed: string, check: (text: string) => string): string =>
  recorded && typed === recorded ? '' : check(typed);

/** Accepts the phone number on record in any format, because messages have reached it so far. */
export const isUnchangedValidPhone = (recorded: string, typed: string): boolean =>
  typed === recorded && /^(\D*\d){10,13}\D*$/.test(typed);

/** Accepts the e-mail address on record, unless it is a placeholder such as "NO TIENE". */
export const isUnchangedValidEmail = (recorded: string, typed: string): boolean =>
  typed === recorded && typed.includes('@');

export const phoneError = (phone: string): string => digitsError(phone, 13);

export const mailError = (address: string, maxLength = 100): string =>
  lengthError(address, maxLength) || (RULES.email.test(address) ? '' : email);
