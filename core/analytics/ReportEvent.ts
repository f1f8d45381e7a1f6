/*
 * Translates numeric event codes into calls to the event logger and collects the parameters that
 * each code needs. Depending on the code, these are just the public zone, a profile of the member,
 * or data from the caller. The parameters are built first, then repeated certificate visits are
 * filtered out, and then the code is looked up among the legal pages and after that in the method
 * table. Any error on the way ends in a console line, so screens can report without handling
 * failures.
 */
import { calcularEdadPersona } from '../calcularEdadPersona';
import { constantesLocales } from '../constants';
import { getObjectFromAsyncStorage, guardarVariableSesion, obtenerVariableSesion } from '../store';
import { type AnalyticsParams, FirebaseEventLogger } from './FirebaseEventLogger';

/**
 * These codes carry only the public zone, and no member record is read for them.
 */
const PUBLIC_CODES = [13, 22, 23, 45];
/**
 * Both codes take the person's record from the caller, and they share one flag that limits them to
 * a single report.
 */
const CERTIFICATE_CODES = [2, 3];
const ADVISER_CODE = 11;
const MEDICAL_ORDER_CODE = 56;

/**
 * Codes 20 to 23 are absent because `pages` handles them. The literal types let the compiler check
 * that each name exists on FirebaseEventLogger.
 */
const methods = {
  1: 'reportarEventoLogin',
  2: 'reportarEventoIngresoCertificadosAfiliacionEPS',
  3: 'reportarEventoIngresoCertificadosAfiliacionPremium',
  4: 'reportarEventoDescargaCertificadosAfiliacionEPS',
  5: 'reportarEventoDescargaCertificadosAfiliacionPremium',
  6: 'reportarEventoIngresoCertificadosAportes',
  7: 'reportarEventoDescargaCertificadosAportes',
  8: 'reportarEventoIngresoSolicitudDeAutorizacion',
  9: 'reportarEventoSolicitudAutorizacionRealizada',
  10: 'reportarEventoDescargaCertificadosTributarios',
  11: 'reportarEventoSolicitudContactarAsesor',
  12: 'reportarEventoIngresoConsultarAutorizacion',
  13: 'reportarEventoIngresoOlvideMiContrasena',
  14: 'reportarEventoRecuperacionEfectivaDeContrasena',
  15: 'reportarEventoIngresoAMisDatos',
  16: 'reportarEventoActualizacionInformacionContacto',
  17: 'reportarEventoActualizacionInformacionBasica',
  18: 'reportarEventoIngresoVerHistoricoActualizacionInformacionBasica',
  19: 'reportarEventoCambioDeContrasena',
  24: 'reportarEventoIngresoAoficinas',
  25: 'reportarEventoIngresoAdirectorioMedico',
  26: 'reportarEventoIngresoAcentrosMedicos',
  27: 'reportarEventoIngresoApalmirena',
  28: 'reportarEventoIngresoACitas',
  29: 'reportarEventoIngresoAGuiaDeUso',
  30: 'reportarEventoIngresoAPreguntasFrecuentes',
  31: 'reportarEventoIngresoAVideosTutoriales',
  32: 'reportarEventoIngresoAContactenos',
  33: 'reportarEventoIngresoAConsultadeAfiliacion',
  34: 'reportarEventoIngresoAmiCentroMedicoYodontologico',
  35: 'reportarEventoIngresoADatosBasicosYdeContactoBeneficiario',
  36: 'reportarEventoActualizacionInformacionContactoBeneficiario',
  37: 'reportarEventoActualizacionInformacionBasicaBeneficiario',
  38: 'reportarEventoVerHistoricoActualizacionInfoBasicaBeneficiario',
  39: 'reportarEventoVerIngresoConsultaPeriodosEnMora',
  40: 'reportarEventoIngresoApagoContratoNuevo',
  41: 'reportarEventoIngresoApagarFactura',
  42: 'reportarEventoIngresoAconsultarFactura',
  43: 'reportarEventoIngresoAconocePlanPremiunYafiliate',
  44: 'reportarEventoIngresoAOpcionContactarAsesor',
  45: 'reportarEventoIngresoARegistro',
  46: 'reportarEventoIngresoAresultadosDeLaboratorio',
  47: 'reportarEventoDescargaResultadosDeLaboratorio',
  48: 'reportarEventoIngresoaResultadosCovid',
  49: 'reportarEventoDescargaResultadosCovid',
  50: 'reportarEventoIngresoACertificadoMedicoDeRiesgo',
  51: 'reportarEventoDescargaCertificadoMedicoDeRiesgo',
  52: 'reportarEventoIngresoAcertificadoTributario',
  53: 'reportarEventoDescargaCertificadoTributario',
  54: 'reportarEventoIngresoAordenesMedicas',
  55: 'reportarEventoIngresoAunaAtencion',
  56: 'reportarEventoDescargaDeOrdenMedica',
  57: 'reportarEventoIngresoMiCarne',
  58: 'reportarEventoDescargaMiCarne',
  59: 'reportarEventoIngresoRenovacionAutorizaciones',
  60: 'reportarEventoRenovacionAutorizacion',
  61: 'reportarAceptacionTYCPlanPremium',
} as const;

const { reportarEventoIngresoAterminosYcondiciones: terms, reportarEventoIngresoApoliticasDePrivacidad: privacy } =
  FirebaseEventLogger;

/** The terms and the privacy policy can be opened while signed in (codes 20 and 21) or signed out (22 and 23). */
const pages: Record<number, (params: AnalyticsParams) => Promise<void>> = {
  // Zone 1 takes the private route, which needs a user ID.
  20: (params) => terms(1, params),
  21: (params) => privacy(1, params),
  // Any zone other than 1 takes the public route, so no ID is sent.
  22: (params) => terms(2, params),
  23: (params) => privacy(2, params),
};

/** Throws if the record is incomplete, so that the event is dropped. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
function memberProfile(person: any): AnalyticsParams {
  // A record without personaNatural throws here, which the catch in reportarFirebase turns into a
  // dropped event.
  const { datosBasicos, datosContacto } = person.personaNatural;
  // An empty list is not an error: it is logged, and departamento and ciudad are sent as empty
  // strings.
  if (datosContacto.length === 0) console.log('Al parecer no hay datos en el vector datosContacto');
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  const home = datosContacto.filter((address: any) => address.tipoDireccion === 'RESIDENCIAL').at(-1);
  // If there are several home addresses, the last one counts. Other kinds, such as a work address,
  // are ignored even when they come later.
  return {
    edad: calcularEdadPersona(datosBasicos.fechaNacimiento),
    genero: datosBasicos.genero,
    departamento: home?.descDeptoDir ?? '',
    ciudad: home?.descCiudadDir ?? '',
    zona: 'privada',
  };
}

/** True once after each start of the app, and after the member's data was removed from the phone. */
async function isFirstCertificateEntry(): Promise<boolean> {
  const { KEY_INGRESO_CERTIFICADOS, VALUE_INGRESO_CERTIFICADOS_ACTIVO } = constantesLocales;
  // The flag does not record which certificate was opened, so after a visit with code 2, code 3 is
  // not reported either.
  if ((await obtenerVariableSesion(KEY_INGRESO_CERTIFICADOS)) === VALUE_INGRESO_CERTIFICADOS_ACTIVO) return false;
  guardarVariableSesion(KEY_INGRESO_CERTIFICADOS, VALUE_INGRESO_CERTIFICADOS_ACTIVO);
  return true;
}

/**
 * The order of the checks matters: public codes must return before the stored record is read,
 * since that record may not exist while signed out.
 */
async function paramsOf(code: number, extra: AnalyticsParams): Promise<AnalyticsParams> {
  if (PUBLIC_CODES.includes(code)) return { zona: 'pública' };
  if (CERTIFICATE_CODES.includes(code)) return memberProfile(extra);
  // Read before the adviser check, so code 11 also needs a complete stored record, although it
  // sends only what the caller passed.
  const member = memberProfile(await getObjectFromAsyncStorage(constantesLocales.KEY_PERSONA));
  if (code === ADVISER_CODE) return extra;
  if (code !== MEDICAL_ORDER_CODE) return member;
  // Picks two fields by name, so anything else in `extra` stays out of the event.
  return { ...member, No_atencion: extra.No_atencion, ordenSeleccionada: extra.ordenSeleccionada };
}

export const ReportEvent = {
  /** For codes 2 and 3, `extra` has to be the person's record. */
  async reportarFirebase(code: number, extra: object = {}): Promise<void> {
    try {
      // Has to come before the certificate check, which sets the flag: an incomplete record throws
      // here and does not use up the one report.
      const params = await paramsOf(code, { ...extra });
      if (CERTIFICATE_CODES.includes(code) && !(await isFirstCertificateEntry())) return;
      // An unknown code such as 62 finds nothing in either table, and the optional call below then
      // does nothing.
      const report = pages[code] ?? FirebaseEventLogger[methods[code as keyof typeof methods]];
      await report?.(params);
    } catch {
      // Only the code is printed, without the error or the parameters.
      console.log('Evento sin datos:', code);
    }
  },
  reportarEventoRegistro: FirebaseEventLogger.reportarEventoRegistro,
  reportarEventoRecuperacionEfectivaDeContrasena: FirebaseEventLogger.reportarEventoRecuperacionEfectivaDeContrasena,
};
