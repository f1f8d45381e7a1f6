import { validTelefonoCelular } from '@/core/requests';
import { parsedParameter } from '@/core/store';

import { MESSAGES, RULES } from './rules';

const { maxlength, numbers, email } = MESSAGES.es;

export const requiredError = (value?: string): string =>
  value ? '' : parsedParameter('MSG_VALIDATE_REQUIRED_FIELD').required;

export const lengthError = (text: string, maxLength: number): string => (text.length > maxLength ? maxlength : '');

/** Empty text is valid. */
export const digitsError = (text: string, maxLength: number, message = numbers): string =>
  lengthError(text, maxLength) || (validTelefonoCelular(text) ? message : '');

/** Checks only changed values, so that an old mistake in the insurer's record does not block other corrections. */
export const errorIfChanged = (recorded: string, typed: string, check: (text: string) => string): string =>
  recorded && typed === recorded ? '' : check(typed);

/** Accepts the recorded number in any format, because the insurer's messages already reach it. */
export const isUnchangedValidPhone = (recorded: string, typed: string): boolean =>
  typed === recorded && /^(\D*\d){10,13}\D*$/.test(typed);

/** The record can contain placeholders such as "NO TIENE". */
export const isUnchangedValidEmail = (recorded: string, typed: string): boolean =>
  typed === recorded && typed.includes('@');

export const phoneError = (phone: string): string => digitsError(phone, 13);

export const mailError = (address: string, maxLength = 100): string =>
  lengthError(address, maxLength) || (RULES.email.test(address) ? '' : email);
