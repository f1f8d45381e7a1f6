/**
 * Lists service paths without a host, plus the parameter names that go with some of them. Entries
 * starting with `/vurn/api/` bring their own leading slash and the other gateway entries do not,
 * so the two kinds cannot be appended to the same base. A final slash matters too: `URL_PAYLOAD`
 * and `URL_CERTIFICADOS_TRIBUTARIOS` differ only in that. `{tipo}`, `{cc}` and `{codigoUser}` are
 * markers to replace before a request, and `null` fills a position that has no value. The
 * `PARAMETROS_` lists are comma-separated in path order, so reordering one would move values to
 * the wrong place.
 */
export const paths = {
  // Portal services
  URL_TOKEN_CAS: 'token-manager-rest/ticketcas/token',
  URL_SERVICE_SIGN_UP: 'data-portal-eps-rest/security/sign-up',
  URL_SERVICE_VERIFICATION_CODE: 'data-portal-eps-rest/security/get-verification-code',
  URL_SERVICE_CONTACT_VERIFICATION_CODE: 'data-portal-eps-rest/security/contact-verification-code',
  URL_SERVICE_PASSWORD_POLICIES: 'data-portal-rest/security/get-password-policies',
  URL_CAMBIAR_FOTO: 'security/update-portrait',
  URL_SERVICE_LIFERAY_SECURITY_PORTRAITS: 'security/get-portraits',
  URL_VALIDATE_AUTHENTICATION_PORTAL: 'data-portal-eps-rest/security/validate-authentication',

  // Gateway services
  URL_CONTRATOS_BENEFICIARIOS: 'aseguramiento/afiliaciones/ValidadorDerechos/V1.0.0/',
  URL_RADICACION_AUTORIZACION: 'afiliado/smautoriza/v1.0.0/radicacion',
  URL_CERTIFICADOS: 'afiliados/eps/v1.0.0/certificados/',
  URL_CERTIFICADOS_PREMIUM: 'assurance/affiliations/certificates/premium/v1.0.0/consultarCertificadoPremiumEmp',
  URL_EMPLEADORES: 'FinancialResourcesManagement/EconomicBenefits/EPSPatientInability/V1.0.0/employersPatientList',
  URL_LABORATORIOS_RESULTADOS: 'resultadoslaboratorio/v1.0.0/resultadoslaboratorio',
  URL_LABORATORIOS: 'portalservicedxp/v1.0.0/document-rest/document/get-laboratory-result-pdf',
  URL_CONSULTAR_RESULTADOS_COVID:
    'healthcareModel/serviceProvision/service/DiagnosticReport/v1.0.0/obtainDiagnosticReport',
  URL_DESCARGAR_RESULTADOS_COVID: 'portalservicedxp/v1.0.0/laboratory-covid-results-rest/covid-results/get-result/',
  URL_CONSULTAR_FACTURA: 'afiliado/mp/v1.0/factura/',
  URL_SERVICE_CONTRATOS_EPS: 'afiliados/eps/v1.0/contratos/',
  URL_NOTIFICACION_EMAIL_SOLICITUD_AUTORIZACION: 'transversales/v1.0.0/notificacionelectronica',
  URL_INFO_USUARIO:
    'afiliados/v1.0.0/personas/tipoidentificacion/{tipo}/numidentificacion/{cc}/primernombre/null/segundonombre/null/primerapellido/null/segundoapellido/null/fechanacimiento/null/codlegalsucursal/null/nombresucursal/null/tipoempresa/null',
  URL_LISTA_DOCUMENTOS: 'dynamicddl-rest/getDdl/listName/TiposDocumento',

  // Gateway services, with their full path
  URL_ACTUALIZAR_DATOS_PERSONALES: '/vurn/api/afiliados/v1.0.0/personas',
  URL_CREAR_NOVEDAD: '/vurn/api/afiliados/eps/v1.0.0/novedadesdatosbasicos',
  URL_SERVICE_CONTRATOS_MP: '/vurn/api/afiliado/mp/v1.0/contratos/',
  URL_SERVICE_CONTRATOS_MP_BENEFICIARIO: '/vurn/api/afiliados/mp/contratos/v1.0.0/beneficiarios/',
  URL_HISTORICO_USUARIO:
    '/vurn/api/afiliados/eps/v1.0.0/novedadesdatosbasicos/codtiponovedad/5/codestadonovedad/null/compania/null/regional/null/perscodigo/{codigoUser}/fechainicio/null/fechafin/null',
  URL_HISTORICO_DETALLE_USUARIO: '/vurn/api/afiliados/eps/v1.0.0/novedadesdatosbasicos/codnovedad/',
  URL_SUBIR_ARCHIVO: '/vurn/api/transversal/v1.0.0/fileserver',

  // File server
  URL_CERTIFICADOS_TRIBUTARIOS: 'rest/forms/v1/obtainFileRequest/payload/',
  URL_PAYLOAD: 'rest/forms/v1/obtainFileRequest/payload',
  URL_GET_PDF: 'rest/forms/v1/obtainFileRequestv2/payload/',
  URL_SUBMIT: '/submit',

  // Path parameters
  PARAMETROS_CONTRATOS_MP:
    'producto,codigoplan,numcontrato,numerofamilia,tipoidentificacioncontratantetitfamilia,numidentificacioncontratantetitfamilia,codestadocontrato',
  PARAMETROS_CONTRATOS_MP_BENEFICIARIO:
    'producto,codigoplan,numcontrato,numerofamilia,tipoidentificacionbeneficiario,numidentificacionbeneficiario,numusuario,fechaconsultaprestacionservicio',
  PARAMETROS_SERVICIO_EPS:
    'numcontrato,tipoidentificacioncotizanteobeneficiario,numidentificacioncotizanteobeneficiario,numusuario,fechaconsultaprestacionservicio',
  PARAMETROS_SERVICIO_CONTRATO_POS_FAMILIA: 'numcontrato,tipoIdentificacionCotizante,numIdentificacionCotizante',
  PARAMETROS_CONTRATOS_BENEFICIARIOS: 'codcia,codplan,contusr,famusr',
  PARAMETROS_SERVICIO_CONSULTAR_FACTURA:
    'producto,codigoplan,numcontrato,numfactura,fechainiperiodofactura,fechafinperiodofactura',

  // Names of option lists in the insurer's portal
  URL_PARAMETRO_MOTIVOS_ELIMINAR_EPS: 'ListaMotivosEliminacionCuentaEPS_APP',
};
