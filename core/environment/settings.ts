/*
 * Gathers the values that a build receives through its EXPO_PUBLIC_ variables and refuses to go on
 * while one is missing. `checked` runs while the module is being evaluated, so an importer gets a
 * complete object or the import itself throws. After the check, entries whose name contains "URL"
 * and whose value starts with "/" get `origin()` put in front, and the other values pass through
 * unchanged. The result is a new object, and `given` keeps the values as they came.
 */
import { origin } from '@/platform/origin';

// Each one is written out in full, because the bundler puts in the value of this form only.
const given = {
  ENVIRONMENT: process.env.EXPO_PUBLIC_ENVIRONMENT,

  GATEWAY_URL: process.env.EXPO_PUBLIC_GATEWAY_URL,
  GATEWAY_USER: process.env.EXPO_PUBLIC_GATEWAY_USER,
  GATEWAY_PASSWORD: process.env.EXPO_PUBLIC_GATEWAY_PASSWORD,
  GATEWAY_CLIENT: process.env.EXPO_PUBLIC_GATEWAY_CLIENT,
  MY_DATA_CLIENT: process.env.EXPO_PUBLIC_MY_DATA_CLIENT,
  CARE_NETWORK_URL: process.env.EXPO_PUBLIC_CARE_NETWORK_URL,
  TICKET_URL: process.env.EXPO_PUBLIC_TICKET_URL,
  TICKET_SERVICE_URL: process.env.EXPO_PUBLIC_TICKET_SERVICE_URL,
  PARAMETER_KEY: process.env.EXPO_PUBLIC_PARAMETER_KEY,

  RELAY_URL_PRE: process.env.EXPO_PUBLIC_RELAY_URL_PRE,
  RELAY_URL_PROD: process.env.EXPO_PUBLIC_RELAY_URL_PROD,
  MODULE_URL_CLOUDFLARE: process.env.EXPO_PUBLIC_MODULE_URL_CLOUDFLARE,
  MODULE_URL_JSDELIVR: process.env.EXPO_PUBLIC_MODULE_URL_JSDELIVR,
  MODULE_INTEGRITY: process.env.EXPO_PUBLIC_MODULE_INTEGRITY,

  FILE_SERVER_URL: process.env.EXPO_PUBLIC_FILE_SERVER_URL,
  FILE_SERVER_USER: process.env.EXPO_PUBLIC_FILE_SERVER_USER,
  FILE_SERVER_PASSWORD: process.env.EXPO_PUBLIC_FILE_SERVER_PASSWORD,

  APPLICATION_CODE: process.env.EXPO_PUBLIC_APPLICATION_CODE,
  AUTHORIZATIONS_REQUEST_ID: process.env.EXPO_PUBLIC_AUTHORIZATIONS_REQUEST_ID,
  EMPLOYERS_REQUEST_ID: process.env.EXPO_PUBLIC_EMPLOYERS_REQUEST_ID,
  MEDICAL_ORDERS_REQUEST_ID: process.env.EXPO_PUBLIC_MEDICAL_ORDERS_REQUEST_ID,

  BOOKING_URL: process.env.EXPO_PUBLIC_BOOKING_URL,
  BOOKING_PARTNER_CODE: process.env.EXPO_PUBLIC_BOOKING_PARTNER_CODE,
  BOOKING_PARTNER_KEY: process.env.EXPO_PUBLIC_BOOKING_PARTNER_KEY,
  BOOKING_APPLICATION_CODE: process.env.EXPO_PUBLIC_BOOKING_APPLICATION_CODE,
  BOOKING_REQUEST_ID: process.env.EXPO_PUBLIC_BOOKING_REQUEST_ID,

  NOTIFICATION_USER: process.env.EXPO_PUBLIC_NOTIFICATION_USER,
  MAILBOX_SENDER: process.env.EXPO_PUBLIC_MAILBOX_SENDER,
  MAILBOX_ACCOUNTS: process.env.EXPO_PUBLIC_MAILBOX_ACCOUNTS,
  MAILBOX_PREMIUM: process.env.EXPO_PUBLIC_MAILBOX_PREMIUM,
  MAILBOX_TAX_CERTIFICATES: process.env.EXPO_PUBLIC_MAILBOX_TAX_CERTIFICATES,
  MAIL_PICTURES_URL: process.env.EXPO_PUBLIC_MAIL_PICTURES_URL,

  PUBLIC_ADDRESS_URL: process.env.EXPO_PUBLIC_PUBLIC_ADDRESS_URL,
  ERRORS_URL: process.env.EXPO_PUBLIC_ERRORS_URL,
  GEOCODING_URL: process.env.EXPO_PUBLIC_GEOCODING_URL,
  GOOGLE_MAPS_KEY: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY,
  HUAWEI_MAPS_KEY: process.env.EXPO_PUBLIC_HUAWEI_MAPS_KEY,
  HUAWEI_MAPS_URL: process.env.EXPO_PUBLIC_HUAWEI_MAPS_URL,
  EMULATOR_POSITION: process.env.EXPO_PUBLIC_EMULATOR_POSITION,

  PHONE_BOGOTA: process.env.EXPO_PUBLIC_PHONE_BOGOTA,
  PHONE_LOCAL: process.env.EXPO_PUBLIC_PHONE_LOCAL,
  PHONE_NATIONAL: process.env.EXPO_PUBLIC_PHONE_NATIONAL,
  PHONE_EMERGENCY: process.env.EXPO_PUBLIC_PHONE_EMERGENCY,
  PHONE_TAX_BOGOTA: process.env.EXPO_PUBLIC_PHONE_TAX_BOGOTA,
  PHONE_TAX_NATIONAL: process.env.EXPO_PUBLIC_PHONE_TAX_NATIONAL,
  PHONE_WHATSAPP: process.env.EXPO_PUBLIC_PHONE_WHATSAPP,
  ASSISTANT_NAME: process.env.EXPO_PUBLIC_ASSISTANT_NAME,

  PORTAL_URL: process.env.EXPO_PUBLIC_PORTAL_URL,
  TERMS_URL: process.env.EXPO_PUBLIC_TERMS_URL,
  BIOMETRIC_TERMS_URL: process.env.EXPO_PUBLIC_BIOMETRIC_TERMS_URL,
  TERMS_AND_DATA_URL: process.env.EXPO_PUBLIC_TERMS_AND_DATA_URL,
  DATA_PROTECTION_URL: process.env.EXPO_PUBLIC_DATA_PROTECTION_URL,
  DATA_POLICY_URL: process.env.EXPO_PUBLIC_DATA_POLICY_URL,
  PHARMACIES_URL: process.env.EXPO_PUBLIC_PHARMACIES_URL,
  PREMIUM_URL: process.env.EXPO_PUBLIC_PREMIUM_URL,
  VIDEOS_URL: process.env.EXPO_PUBLIC_VIDEOS_URL,
  WHATSAPP_URL: process.env.EXPO_PUBLIC_WHATSAPP_URL,
  PICTURE_OF_CENTER_URL: process.env.EXPO_PUBLIC_PICTURE_OF_CENTER_URL,
  PICTURE_OF_PROVIDER_URL: process.env.EXPO_PUBLIC_PICTURE_OF_PROVIDER_URL,
  PSE_URL: process.env.EXPO_PUBLIC_PSE_URL,
  PSE_FIRST_PAYMENT_OFFICE: process.env.EXPO_PUBLIC_PSE_FIRST_PAYMENT_OFFICE,
  PSE_INVOICE_OFFICE: process.env.EXPO_PUBLIC_PSE_INVOICE_OFFICE,
  AVAL_URL: process.env.EXPO_PUBLIC_AVAL_URL,
  AVAL_AGREEMENT: process.env.EXPO_PUBLIC_AVAL_AGREEMENT,
};

/**
 * The names come from `given`, so an entry added there is both required and typed without a second
 * list. The values are plain strings, because `checked` throws on an undefined or empty one.
 */
type Settings = Readonly<Record<keyof typeof given, string>>;

/** Whether it is an address that lies behind the sandbox's own. */
const isRelative = ([name, value]: [string, string | undefined]) => name.includes('URL') && value?.startsWith('/');

/**
 * Collects the names of all missing variables before it throws, so that one message is enough to
 * complete the environment.
 */
function checked() {
  // `flatMap` drops the empty array of a value that is present and appends the string of one that
  // is not. An empty string counts as missing too: with TICKET_URL set to '' the list contains
  // EXPO_PUBLIC_TICKET_URL.
  const missing = Object.entries(given).flatMap(([name, value]) => (value ? [] : `EXPO_PUBLIC_${name}`));
  // The origin is needed only if some address is relative. With GATEWAY_URL set to "/gateway" and
  // no origin, the app would be left with an address without a host. A build with absolute
  // addresses only can leave it out.
  if (Object.entries(given).some(isRelative) && !origin()) missing.push('EXPO_PUBLIC_ORIGIN');
  if (missing.length > 0) {
    const verb = missing.length > 1 ? 'are not set: put them' : 'is not set: put it';
    // A new build is needed because the values are put into the bundle: changing the environment
    // of a finished build has no effect.
    throw new Error(`${missing.join(', ')} ${verb} into .env.local or into the environment, and build again.`);
  }
  // The compiler can't follow the check through `Object.entries`. The cast holds because the code
  // above has thrown if any value was undefined or empty.
  return given as Settings;
}

/** What a build is given from outside: hosts, credentials, keys, numbers, mailboxes and pages. */
export const settings = Object.fromEntries(
  Object.entries(checked()).map((setting) => [setting[0], isRelative(setting) ? origin() + setting[1] : setting[1]]),
) as Settings;
