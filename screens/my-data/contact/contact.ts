/*
 * Converts between the insurer's nested person record and the flat texts of the contact form, and
 * validates those texts. contactOf reads the record for the form, asStored prepares the typed
 * values for sending, and withContact puts them back into a copy of the person. The residence that
 * residenceOf picks is the one address that is read and replaced.
 */
import {
  digitsError,
  errorIfChanged,
  isUnchangedValidEmail,
  lengthError,
  mailError,
  phoneError,
  requiredError,
} from '@/app/forms';
import { listOf } from '@/services/answer';
import { type ContactChanges, landlineText, NO_LANDLINE, residenceOf } from '@/services/personalData';
import type { Persona } from '@/services/types';

/**
 * Codes can be numbers in the record: 76001 becomes "76001", and null or undefined becomes an
 * empty string.
 */
const asText = (value: unknown) => String(value ?? '');

export function contactOf(person: Persona): ContactChanges {
  const residence = residenceOf(person);
  return {
    celular_cont: asText(person.personaNatural?.datosBasicos?.celular),
    telefono_cont: landlineText(residence),
    correo_cont: asText(person.datosBasicosGenericos.mail),
    direccion_cont: asText(residence?.direccionCompleta),
    departamento_cont: asText(residence?.descDeptoDir),
    cod_dep: asText(residence?.codDeptoDir),
    municipio_cont: asText(residence?.descCiudadDir),
    cod_ciu: asText(residence?.codCiudadDir),
  };
}

/**
 * An empty landline is replaced by the value that the record uses for none, so the optional field
 * can be left blank.
 */
export const asStored = (contact: ContactChanges): ContactChanges => ({
  ...contact,
  telefono_cont: contact.telefono_cont || NO_LANDLINE,
});

/**
 * Compares the texts exactly, so a change of case or an added space counts as a change.
 */
export const isChanged = (before: ContactChanges, after: ContactChanges): boolean =>
  (Object.keys(before) as (keyof ContactChanges)[]).some((name) => before[name] !== after[name]);

/** Leaves the person's other addresses unchanged. */
export function withContact(person: Persona, contact: ContactChanges): Persona {
  const { datosBasicosGenericos, personaNatural } = person;
  const residence = residenceOf(person);
  // Fields of the residence that the form doesn't show are kept, but its phones are replaced by a
  // single entry. A residence with two numbers has one afterwards.
  const changed = {
    ...residence,
    direccionCompleta: contact.direccion_cont,
    descDeptoDir: contact.departamento_cont,
    codDeptoDir: contact.cod_dep,
    descCiudadDir: contact.municipio_cont,
    codCiudadDir: contact.cod_ciu,
    telefono: [{ codigo: '', codigoArea: '', numero: contact.telefono_cont }],
  };
  // The residence is found by object identity, so residenceOf has to return the entry itself and
  // not a copy. The person passed in is not modified.
  return {
    datosBasicosGenericos: { ...datosBasicosGenericos, mail: contact.correo_cont },
    personaNatural: {
      ...personaNatural,
      datosBasicos: { ...personaNatural?.datosBasicos, celular: contact.celular_cont },
      datosContacto: listOf(personaNatural?.datosContacto).map((entry) => (entry === residence ? changed : entry)),
    },
  };
}

/** Returns the errors in the order of the form. */
export function contactErrors(recorded: ContactChanges, typed: ContactChanges) {
  const errorOf = (field: keyof ContactChanges, check: (text: string) => string) =>
    errorIfChanged(recorded[field], typed[field], check);
  const { correo_cont: email } = typed;
  // An unchanged email is skipped only if it is valid. Department and town are required even if
  // they are unchanged, so a record without them can't be saved until they are chosen.
  return {
    celular_cont: errorOf('celular_cont', (phone) => requiredError(phone) || phoneError(phone)),
    telefono_cont: errorOf('telefono_cont', (phone) => digitsError(phone, 20, 'Ingresa solo numeros')),
    correo_cont: isUnchangedValidEmail(recorded.correo_cont, email) ? '' : requiredError(email) || mailError(email, 50),
    direccion_cont: errorOf('direccion_cont', (home) => requiredError(home) || lengthError(home, 120)),
    departamento_cont: requiredError(typed.departamento_cont),
    municipio_cont: requiredError(typed.municipio_cont),
  } satisfies Partial<Record<keyof ContactChanges, string>>;
}
