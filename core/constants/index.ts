export { constantesAmbiente } from './environment';
export { lastDefaults } from './lastDefaults';
export { constantesLocales } from './local';
export type { RemoteName } from './remoteNames';
export * from './shared';
export { fillHtml, fillSubject, fillText } from './templates';
