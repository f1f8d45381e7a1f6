/*
 * Serves the app's parameters as one encrypted list, merged from a JSON file, addresses that
 * depend on the origin, and values set for the sandbox.
 */
import { encrypt } from '../cipher';
import { ok, type Operation } from '../operation';

// Only parameters for which the app has another built-in value, or no built-in value in PRE or PROD builds.
import values from './parameterValues.json';

const urls = (origin: string) => ({
  URL_SERVICE_CITAS_EPS: `${origin}/booking/trabenza/`,
  URL_SERVICE_TOLVARIS: `${origin}/pages/pharmacies.pdf`,
  URL_SERVICES_PROTECCION_DATOS: `${origin}/pages/data-protection`,
});

const parameterList: Operation = {
  name: 'parameterList',
  method: 'GET',
  path: '/gateway/vurn/api/portales/1.0.0/dynamic-list/get-dynamic-data-list',
  token: 'public',
  empty: { data: [] },
  handle({ query, state, origin }) {
    if (query.name !== 'ParametrosEpsAPP') return ok({ Error: 'Unknown list' });
    // Later sources win, so a sandbox value replaces both a file value and an address.
    const all = { ...values, ...urls(origin), ...Object.fromEntries(state.parameters) };
    // Null removes a parameter from the answer, so a sandbox can hide one that the file defines.
    const rows = Object.entries(all).flatMap(([name, value]) => (value === null ? [] : [{ name, value }]));
    return ok({ data: [{ dataEncrypted: btoa(encrypt(JSON.stringify(rows))) }] });
  },
};

export const parameters: Operation[] = [parameterList];
