import { configuracionAmbiente, settings } from '@/core/environment';

/** Where members and e-mails reach the insurer, and its pages. */
export const contact = {
  // Whole addresses
  URL_ARVELIA_CONTRATOS_POS: `${configuracionAmbiente.URL_TRABENZA_API}afiliados/eps/v1.0.0/contratos/`,
  URL_SERVICE_CITAS_EPS: configuracionAmbiente.URL_BUKEALA,
  URL_SERVICES_RED_ATENCION: configuracionAmbiente.URL_SERVICES_RED_ATENCION,
  URL_SERVICIO_ENVIAR_CORREO: `${configuracionAmbiente.URL_TRABENZA_API}transversales/v1.0.0/notificacionelectronica`,

  // Notification e-mail
  KEY_CORREO_ADMIN_LIFERAY: settings.MAILBOX_ACCOUNTS,
  PARAM_DESTINATARIO_CORREO_PREMIUM_EPS: settings.MAILBOX_PREMIUM,
  PARAM_DESTINATARIO_CORREO_CERT_TRIB: settings.MAILBOX_TAX_CERTIFICATES,
  PARAM_APLICACION_BODY_CORREO_AUT: 'PORTALUSUARIOSEPS',
  PARAM_APLICACION_BODY_CORREO_CERT_APORTES: 'PORTALUSUARIOSEPS',
  PARAM_APLICACION_BODY_CORREO_PREMIUM_EPS: 'PORTALUSUARIOSEPS',

  // Outside pages and pictures
  URL_SERVICES_TERMINOS_CONDICIONES: settings.TERMS_URL,
  URL_SERVICES_PROTECCION_DATOS: settings.DATA_PROTECTION_URL,
  URL_PORTAL_EPS: settings.PORTAL_URL,
  URL_SERVICE_PALMIRENA: settings.PHARMACIES_URL,
  URL_MI_PRIMER_PAGO: `${settings.PSE_URL}/PSEHostingUI/ShowTicketOffice.aspx?ID=${settings.PSE_FIRST_PAYMENT_OFFICE}`,
  PAGAR_FACTURA_URL_PSE: `${settings.PSE_URL}/PSEHostingUI/ShowTicketOffice.aspx?ID=${settings.PSE_INVOICE_OFFICE}`,
  PAGAR_FACTURA_URL_AVAL: `${settings.AVAL_URL}/wps/portal/portal-de-pagos/web/pagos-aval/resultado-busqueda/realizar-pago-facturadores?idConv=${settings.AVAL_AGREEMENT}&origen=buscar`,
  FOTO_DEFAULT_AFILIACION: settings.PICTURE_OF_CENTER_URL,
  FOTO_DEFAULT_CENTRO_MEDICO: settings.PICTURE_OF_PROVIDER_URL,

  // Lines of the insurer
  NUM_ARVELIA: settings.PHONE_BOGOTA,
  NUM_LOCAL: settings.PHONE_LOCAL,
  NUM_NACIONAL: settings.PHONE_NATIONAL,
  LLAMADA_EMERGENCIA: settings.PHONE_EMERGENCY,
  TXT_CONTACTANOS_TELEFONO_1: settings.PHONE_BOGOTA,
  TXT_CONTACTANOS_TELEFONO_2: settings.PHONE_NATIONAL,
  TXT_CONTACTANOS_WHATSAPP: settings.PHONE_WHATSAPP,
  MSG_CERT_TRIBUTARIO_MODAL_NO_DATA_NUMERO_BOGOTA: settings.PHONE_TAX_BOGOTA,
  MSG_CERT_TRIBUTARIO_MODAL_NO_DATA_NUMERO_NACIONAL: settings.PHONE_TAX_NATIONAL,
  MSG_INDICATIVO: '601',
};
