/** Names under which the store keeps its values. */
export const storageKeys = {
  KEY_IP: 'ip',
  KEY_ACCESS_TOKEN_PUBLIC: 'access_token_public',
  KEY_TGT_TOKEN: 'ticket_tgt',
  KEY_ST_TOKEN: 'ticket_st',
  KEY_HAS_ENTERED_BEFORE: 'KEY_HAS_ENTERED_BEFORE',
  KEY_DEVICE_ID: 'deviceID',
  KEY_USE_BIOMETRICS: 'useBiometrics',
  KEY_VERIFICATION_CODE_EMAIL: 'verification_code_email',
  KEY_VERIFICATION_CODE_PHONE: 'verification_code_phone',
  KEY_PAYLOAD_ID_FILESERVER: 'payloadid_fileserver',
  KEY_UPLOAD_FILELINK_FILESERVER: 'upload_filelink_fileserver',
  KEY_SUBMIT_FORMLINK_FILESERVER: 'submit_formlink_fileserver',
  KEY_INGRESO_CERTIFICADOS: 'usuario_ingresa_a_certificados',
  KEY_PARAMETRIZACIONES: 'parametrizaciones',
};
