/**
 * Holds storage keys, upload limits, search ranges and feature switches as built-in defaults.
 * Nearly all values are strings, with `CANTIDAD_MESES_FILTRO` a number, so others need converting
 * before arithmetic. Switches must be compared as text, because the string `'false'` counts as
 * true in a condition. The password pattern consists of lookaheads from the start of the text:
 * each checks one requirement and consumes nothing, so a match is empty and is useful only as a
 * yes or no. The 4 MB limit appears both as a number of bytes and as labels, which have to change
 * together.
 */
export const limits = {
  // Storage keys
  KEY_CAS_TICKET: 'cas_ticket',
  KEY_ACCESS_TOKEN_DIRECTORIO: 'access_token_directorio',
  KEY_ACCESS_TOKEN_CONTRATOPOS: 'access_token_contratopos',
  KEY_ACCESS_TOKEN_NUEVOS: 'access_token_nuevos',
  KEY_TIPOS_DOCUMENTOS: 'tiposDocumento',

  // Feature flags and limits
  MAX_SIZE_FILE_AUTHORIZATION: '4000000',
  MAX_SIZE_FILE_MB_AUTHORIZATION: '4 MB.',
  MAX_SIZE_FILES_MB_AUTHORIZATION: '4 MB.',
  ARRAY_FORMAT_TYPES_PHOTO: 'jpeg,jpg,gif,tif,png,bmp,pdf,heif,heic',
  MSG_ARRAY_FORMAT_TYPES_FILE: 'jpeg,jpg,gif,tif,png,bmp,pdf,heif,heic,raw',
  CANTIDAD_MESES_FILTRO: 12,
  NEW_VERSION_VALIDATE: 'false',
  NEW_VERSION_LAST_RELEASE: '2',
  USE_REGEX_SERVICE: 'false',
  REGEX_PASS_POLITICS: '^(?=.{10,})(?=.*[A-Z])(?=.*[a-z])(?=.*[0-9])(?=.*[^a-zA-Z0-9ñÑ])(?=.*[!$@=?*.-])',
  MOSTRAR_OPCION_ORDENES_MEDICAS: 'false',
  MOSTRAR_OPCION_CITAS: 'false',
  ANIO_INICIO_CERT: '2018',
  FECHA_LIMITE_CERTIFICADOS: '2013-01-01',
  MESES_BUSQUEDA_DESDE_CONSULTA_RENOVACION_AUTORIZACIONES: '6',
  DIAS_BUSQUEDA_HASTA_CONSULTA_RENOVACION_AUTORIZACIONES: '1',
};
