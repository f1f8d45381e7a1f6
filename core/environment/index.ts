import { Platform } from 'react-native';

import version from '@/version.json';

import { settings } from './settings';

export { settings } from './settings';
export { SPECIAL_FEATURES_MODES, specialFeatures } from './specialFeatures';

export const AMBIENTES = { DESARROLLO: 'DEV', PREPRODUCCION: 'PRE', PRODUCCION: 'PROD' } as const;

export const APP_VERSION = Platform.OS === 'ios' ? version.ios : version.android;
export const APP_LAST_UPDATE_VERSION_DATE = version.date;

function readEnvironment() {
  const { PREPRODUCCION, PRODUCCION } = AMBIENTES;
  const name = settings.ENVIRONMENT;
  if (name === PREPRODUCCION || name === PRODUCCION) return name;
  throw new Error(`EXPO_PUBLIC_ENVIRONMENT is "${name}": it has to be ${PREPRODUCCION} or ${PRODUCCION}.`);
}

const AMBIENTE = readEnvironment();
const portal = `${settings.GATEWAY_URL}/vurn/api/portalservicedxp/v1.0.0/`;

/** Missing from `configuracionAmbiente` in production builds, which get these paths from the insurer's parameters. */
export const preproductionPaths = {
  URL_CERTIFICADOS: 'afiliados/eps/v1.0.0/certificados/',
  URL_CONDICION_MEDICA: 'medical-condition-eps-rest/medical-condition-crm',
  URL_GENERAR_CORREO: 'transversales/notificacionelectronica',
};
const paths: Partial<typeof preproductionPaths> = AMBIENTE === AMBIENTES.PREPRODUCCION ? preproductionPaths : {};

export const configuracionAmbiente = {
  AMBIENTES,
  VERSION_TEXT: `Versión ${APP_VERSION} ${version.dateInWords}`,
  VERSION_INFORMACION: {
    APP_VERSION,
    APP_VERSION_YEAR: version.date.slice(-4),
    APP_LAST_UPDATE_VERSION_DATE,
    APP_VERSION_CODE: String(version.build),
  },
  AMBIENTE,
  URL_LIFERAY: portal,
  URL_LIFERAY_EPS: portal,
  URL_SERVICES_RED_ATENCION: settings.CARE_NETWORK_URL,
  ...paths,
  URL_LIFERAY_PUT: `${settings.GATEWAY_URL}/vurn/api/portales/1.0.0/`,
  URL_TRABENZA: settings.GATEWAY_URL,
  URL_TRABENZA_API: `${settings.GATEWAY_URL}/vurn/api/`,
  KEY_ACCESS_USERNAME: settings.GATEWAY_USER,
  KEY_ACCESS_PASSWORD: settings.GATEWAY_PASSWORD,
  KEY_ACCESS_TOKEN: btoa(settings.GATEWAY_CLIENT),
  URL_MFT_API: `${settings.FILE_SERVER_URL}/`,
  URL_BUKEALA: `${settings.BOOKING_URL}/trabenza/`,
  MIDDLEWARE_URL: `${AMBIENTE === AMBIENTES.PREPRODUCCION ? settings.RELAY_URL_PRE : settings.RELAY_URL_PROD}/jwe`,
} as const;
