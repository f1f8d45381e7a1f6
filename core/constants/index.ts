export { constantesAmbiente } from './environment';
export { lastDefaults } from './lastDefaults';
export { constantesLocales } from './local';
export * from './shared';
export { fillHtml, fillSubject, fillText } from './templates';
