export { constantesAmbiente } from './environment';
export { constantesLocales } from './local';
export type { RemoteName } from './remoteNames';
export { remoteParameterFallbacks } from './remoteParameterFallbacks';
export * from './shared';
export { fillHtml, fillSubject, fillText } from './templates';
