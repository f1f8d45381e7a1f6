/*
 * Prepares family members for display and for requests about their photos.
 * `mapearIdentificacionUsuarios` gives the identification to request portraits with, and
 * `asignarUrlPhotosAUsuarios` writes the portraits into the persons they belong to. The other
 * functions work out the state of a membership and an age from the current date of the device.
 */
import type { FamilyMemberRecord } from './familyGroup';
import { documentNumberValue } from './labels';
import type { ContractBeneficiaryEntry } from './types';

const DAY_MS = 24 * 60 * 60 * 1000;

/** Modifies and returns `persons`. */
export function asignarUrlPhotosAUsuarios<T extends ContractBeneficiaryEntry & { urlPhoto?: string }>(
  portraits: { documentNumber: number | string; urlPhoto: string }[],
  persons: T[],
): T[] {
  for (const { documentNumber, urlPhoto } of portraits) {
    // Both sides become strings, because a document number can arrive as a number or as text.
    const owners = persons.filter((person) => String(person.numidentificacionbeneficiario) === String(documentNumber));
    owners.forEach((person) => (person.urlPhoto = `data:image/png;base64,${urlPhoto}`));
  }
  return persons;
}

export const mapearIdentificacionUsuarios = (members: FamilyMemberRecord[]) =>
  members.map(({ tipDoc, numDoc }) => ({ documentType: tipDoc, documentNumber: documentNumberValue(numDoc) }));

export const mapearUsuariosConUrlPhoto = (members: FamilyMemberRecord[]) =>
  members.map((member) => ({ ...member, urlPhoto: null }));

/** A membership counts as active for two days after its end. */
export const verificarFechaFechaFinVigencia = (end: string): 'ACTIVO' | 'INACTIVO' =>
  Date.now() < Date.parse(end) + 2 * DAY_MS ? 'ACTIVO' : 'INACTIVO';

/** The date has the format YYYY-MM-DD, but the year may have only two digits. */
export function calculoAnios(birthDate: string): number {
  const [year = 0, month = 0, day = 0] = birthDate.slice(0, 10).split('-').map(Number);
  const today = new Date();
  // Negative before this year's birthday. The days count only within the month of birth: for
  // 2000-06-20, 15 June gives 0 and then -5, so a year is subtracted.
  const sinceBirthday = today.getMonth() + 1 - month || today.getDate() - day;
  const age = today.getFullYear() - year - (sinceBirthday < 0 ? 1 : 0);
  // A year of two digits leaves the century in the difference: 2024 - 85 = 1939, which becomes 39.
  return age > 1900 ? age - 1900 : age;
}
