import { MESSAGES, RULES } from '@/app/forms';
import { validTelefonoCelular } from '@/core/requests';
import { parsedParameter } from '@/core/store';
import { listOf } from '@/services/answer';
import { type ContactChanges, residenceOf } from '@/services/personalData';
import type { Persona } from '@/services/types';

/** What the insurer has in place of a landline where there is none. */
const NO_LANDLINE = '0';

const asText = (value: unknown) => String(value ?? '');

/** How a person can be reached, as members read and write it. */
export function contactOf(person: Persona): ContactChanges {
  const residence = residenceOf(person);
  const landline = asText(residence?.telefono?.at(-1)?.numero);
  return {
    celular_cont: asText(person.personaNatural?.datosBasicos?.celular),
    telefono_cont: landline === NO_LANDLINE ? '' : landline,
    correo_cont: asText(person.datosBasicosGenericos.mail),
    direccion_cont: asText(residence?.direccionCompleta),
    departamento_cont: asText(residence?.descDeptoDir),
    cod_dep: asText(residence?.codDeptoDir),
    municipio_cont: asText(residence?.descCiudadDir),
    cod_ciu: asText(residence?.codCiudadDir),
  };
}

/** The same as the insurer takes it. */
export const asStored = (contact: ContactChanges): ContactChanges => ({
  ...contact,
  telefono_cont: contact.telefono_cont || NO_LANDLINE,
});

export const isChanged = (before: ContactChanges, after: ContactChanges): boolean =>
  (Object.keys(before) as (keyof ContactChanges)[]).some((name) => before[name] !== after[name]);

/** The record with new contact data. Other addresses than the residence stay. */
export function withContact(person: Persona, contact: ContactChanges): Persona {
  const { datosBasicosGenericos, personaNatural } = person;
  const residence = residenceOf(person);
  const changed = {
    ...residence,
    direccionCompleta: contact.direccion_cont,
    descDeptoDir: contact.departamento_cont,
    codDeptoDir: contact.cod_dep,
    descCiudadDir: contact.municipio_cont,
    codCiudadDir: contact.cod_ciu,
    telefono: [{ codigo: '', codigoArea: '', numero: contact.telefono_cont }],
  };
  return {
    datosBasicosGenericos: { ...datosBasicosGenericos, mail: contact.correo_cont },
    personaNatural: {
      ...personaNatural,
      datosBasicos: { ...personaNatural?.datosBasicos, celular: contact.celular_cont },
      datosContacto: listOf(personaNatural?.datosContacto).map((entry) => (entry === residence ? changed : entry)),
    },
  };
}

const { numbers, maxlength, email } = MESSAGES.es;

const lengthError = (text: string, most: number) => (text.length > most ? maxlength : '');
const phoneError = (phone: string, most: number, noNumber: string) =>
  lengthError(phone, most) || (validTelefonoCelular(phone) ? noNumber : '');
const mailError = (address: string) => lengthError(address, 50) || (RULES.email.test(address) ? '' : email);

/** What is wrong with each field, in the order in which they stand. */
export function contactErrors(contact: ContactChanges) {
  const { required } = parsedParameter('MSG_VALIDATE_REQUIRED_FIELD');
  const needed = (text: string, error = '') => (text === '' ? required : error);
  const { celular_cont, telefono_cont, correo_cont, direccion_cont, departamento_cont, municipio_cont } = contact;
  return {
    celular_cont: needed(celular_cont, phoneError(celular_cont, 13, numbers)),
    telefono_cont: phoneError(telefono_cont, 20, 'Ingresa solo numeros'),
    correo_cont: needed(correo_cont, mailError(correo_cont)),
    direccion_cont: needed(direccion_cont, lengthError(direccion_cont, 120)),
    departamento_cont: needed(departamento_cont),
    municipio_cont: needed(municipio_cont),
  } satisfies Partial<Record<keyof ContactChanges, string>>;
}
