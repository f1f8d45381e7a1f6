/*
 * Defines the values that depend on the environment, with one function for each environment, and
 * derives a type covering both results. The constants module picks a function by environment name,
 * calls it once and spreads the result over the common values. Some names occur in both rows with
 * different values, while others exist in one row only and are then absent, not empty, in the
 * other environment.
 */
import { settings } from '@/core/environment';

import { validationMessages } from '../common';
import { accessTexts } from '../local/accessTexts';
import { requests } from '../local/requests';
import { texts } from '../local/texts';
import { remoteParameterFallbacks } from '../remoteParameterFallbacks';

/**
 * Ends in a space so that an address can follow directly; `PRE` appends the mailbox and `PROD`
 * uses the sentence as it stands.
 */
const olderTaxCertificates = 'Los certificados anteriores al año 2018 pueden ser solicitados al correo ';

/** Parameters that differ between environments. Only the function for the build's own environment is called. */
export const rows = {
  // Being a function, it reads the settings, fallbacks and local texts only when called, so a
  // `PROD` build does not evaluate these entries. Several values are taken from the local groups
  // and the fallbacks, so an edit there changes this row as well.
  PRE: () => ({
    MSG_VALIDATE_REQUIRED_FIELD: JSON.stringify(validationMessages),
    PARAM_APLICACION_BODY_CORREO_CERTIFICACIONES: 'PORTALUSUARIOSEPS',
    MSG_CERT_TRIBUTARIO: olderTaxCertificates + settings.MAILBOX_TAX_CERTIFICATES,
    MSG_CERT_TRIBUTARIO_MODAL_EXCEPCION:
      'Los certificados tributarios que tienen una antigüedad inferior al 2018 deben ser solicitados al correo',
    MSG_CONSULTA_PERIODO_MORA_INFO_3: 'no se afectará la prestación de los servicios de salud este mes. ',

    LAST_DAYS: 7,
    MSG_PASSWORD_REMEMBER: remoteParameterFallbacks.MSG_PASSWORD_REMEMBER,
    MSG_PASSWORD_RECOMMENDATIONS: remoteParameterFallbacks.MSG_PASSWORD_RECOMMENDATIONS,
    MSG_MAIL_REQUERIDO: remoteParameterFallbacks.MSG_MAIL_REQUERIDO,
    URL_UPDATE_SECURE_DEVICE: requests.URL_REGISTER_SECURE_DEVICE,
    URL_SERVICE_BUKEALA_CUSTOMER_HASH_NEW: requests.URL_SERVICE_BUKEALA_CUSTOMER_HASH_NEW,
    URL_IMAGE_MICARNE: requests.URL_IMAGE_MICARNE,
    URL_PDF_MICARNE: requests.URL_PDF_MICARNE,
    MSG_TITLE_INICIO_MI_CARNE: texts.MSG_TITLE_INICIO_MI_CARNE,
    MSG_TITLE_MI_CARNE_ASOCIADOS: texts.MSG_TITLE_MI_CARNE_ASOCIADOS,
    MSG_TITLE_MI_CARNE: texts.MSG_TITLE_MI_CARNE,
    MSG_TITLE_PASSWORD_WILL_EXPIRE_SOON: accessTexts.MSG_TITLE_PASSWORD_WILL_EXPIRE_SOON,
    MSG_PASSWORD_WILL_EXPIRE_SOON: accessTexts.MSG_PASSWORD_WILL_EXPIRE_SOON,
  }),

  // `JSON.stringify` leaves out properties that are undefined, so setting `maxlengthText` to
  // undefined removes the key from the string, while the shared `validationMessages` object stays
  // unchanged.
  PROD: () => ({
    MSG_VALIDATE_REQUIRED_FIELD: JSON.stringify({ ...validationMessages, maxlengthText: undefined }),
    PARAM_APLICACION_BODY_CORREO_CERTIFICACIONES: 'portalVURN',
    MSG_CERT_TRIBUTARIO: olderTaxCertificates,
    MSG_CERT_TRIBUTARIO_MODAL_EXCEPCION:
      'Los certificados tributarios que tienen una antigüedad inferior al 2018 deben ser solicitados al correo ',
    MSG_CONSULTA_PERIODO_MORA_INFO_3: 'no se afectará la prestación de los servicios de salud este mes.',

    MSG_TEXTO_GUIA_LISTA_AFILIACION:
      'Selecciona el usuario para el que deseas consultar su afiliación. Solo podrás ver los datos de tus beneficiarios menores de 18 años.',
  }),
};

/**
 * Taken from what the function returns, so a value added to a row reaches the type without a
 * second edit.
 */
type Pre = ReturnType<typeof rows.PRE>;
/**
 * Names found in both rows, such as `MSG_CERT_TRIBUTARIO`, become required below; `LAST_DAYS`,
 * found only in `PRE`, may be undefined, and code that reads it has to handle that.
 */
type Prod = ReturnType<typeof rows.PROD>;

/** Names that exist in only one environment are optional. */
export type EnvironmentRow = Pick<Pre, keyof Pre & keyof Prod> & Partial<Pre & Prod>;
