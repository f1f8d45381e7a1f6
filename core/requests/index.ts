export { callService, MAX_ATTEMPTS } from './callService';
export { base64Encode, blnqP455c0d3, desencriptarBase64, encryptText } from './cipher';
export { setRouteStackGetter, trackingSaveErrors } from './errorReport';
export {
  capitalizeLetters,
  getTipoUsuario,
  modificarNombre,
  obtenerFotosUsuarios,
  saveEmailAndPhoneUserWithAsteriks,
  validTelefonoCelular,
} from './members';
export { undefinedToNull } from './normalizeResponse';
export { fetchWithMiddleware, NoResponseError, processResponse, service_method } from './pipeline';
export { currentSession, getTokenST } from './serviceTicket';
export { obtenerFecha, obtenerIp, obtenerIpEnSesion, standardHeaders } from './standardHeaders';
export { getUploadTimeoutMs } from './timeLimit';
export { cas, exchangeTicket, getToken, getUrl, obtenerTokenAPIManagerServicio, ticketRefusedError } from './tokens';
export type * from './types';
export { encodePathSegment, getFullParams, withQuery } from './url';
