/*
 * Converts a neutral person into the nested record of the personal data service. Names, document,
 * birth date and gender come from the person, contact details from the caller, and the remaining
 * fields, such as the address, are the same for everybody.
 */
import type { Person } from './person';

/** The record that the sign-in returns and the personal data service changes. */
export type PersonRecord = ReturnType<typeof personRecord>;

/**
 * A `Person` has no e-mail address or mobile number, so `member` passes those it has settled on,
 * which keeps the record in line with its own fields. The casts to `string` widen the types
 * derived from this function, so that a later change may store other values. An empty second name
 * becomes null.
 */
export const personRecord = (
  person: Person,
  { nombreCompleto, mail, celular }: { nombreCompleto: string; mail: string; celular: string },
) => ({
  datosBasicosGenericos: {
    codigo: `9${person.numIdentificacion}`,
    tipoIdentificacion: person.tipoIdentificacion as string,
    numIdentificacion: person.numIdentificacion,
    nombreCompleto,
    mail,
    foto: '',
  },
  personaNatural: {
    datosBasicos: {
      primerNombre: person.primerNombre,
      segundoNombre: person.segundoNombre || null,
      primerApellido: person.primerApellido,
      segundoApellido: person.segundoApellido,
      fechaNacimiento: person.fechaNacimiento,
      genero: person.genero as string,
      celular,
      indicadorExtranjero: 'N',
      codGrupoPoblacional: '5',
      estadoCivil: 'CASADO',
      codCiudadNac: '11001',
      codGradoEscolaridad: '6',
      codEstadoPersona: '1',
      codProfesion: '0',
      codDeptoNac: '11',
      codEstrato: '3',
    },
    datosContacto: [
      {
        codigo: '1',
        tipoDireccion: 'RESIDENCIAL',
        codTipoDireccion: '1',
        direccionCompleta: 'CALLE 100 # 15 - 20',
        descCiudadDir: 'BOGOTA D.C.',
        codCiudadDir: '11001',
        descDeptoDir: 'BOGOTA D.C.',
        codDeptoDir: '11',
        descPais: 'COLOMBIA',
        codPais: '57',
        localidad: 'USAQUEN',
        telefono: [{ codigo: '1', codigoArea: '601', numero: '5550123' }],
      },
    ],
  },
});
