export { addressSegment, getFullParams, withQuery } from './address';
export { base64Encode, blnqP455c0d3, desencriptarBase64, encryptText } from './cipher';
export { onOpenRoutes, trackingSaveErrors } from './errorReport';
export {
  capitalizeLetters,
  getTipoUsuario,
  modificarNombre,
  obtenerFotosUsuarios,
  saveEmailAndPhoneUserWithAsteriks,
  validTelefonoCelular,
} from './members';
export { fetchWithMiddleware, NoAnswer, processResponse, service_method } from './pipeline';
export { withNulls } from './readAnswer';
export { currentSession, getTokenST } from './serviceTicket';
export { obtenerFecha, obtenerIp, obtenerIpEnSesion, standardHeaders } from './standardHeaders';
export { limitWithFiles } from './timeLimit';
export {
  MAX_ATTEMPTS,
  callService,
  cas,
  exchangeTicket,
  getToken,
  getUrl,
  obtenerTokenAPIManagerServicio,
  refusedTicket,
} from './tokens';
export type * from './types';
