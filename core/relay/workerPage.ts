/**
 * Builds the HTML of the hidden page that does the encryption. The settings are written into the
 * script as a JSON literal ahead of the code that reads them. On load, the page fetches the module
 * and checks its digest, copies `window.data`, and starts all items without waiting for one before
 * the next. Each item gets the public key from a cookie or from the relay and ends in a message
 * with its own key. If the module or the batch can't be loaded, a single error with the key
 * "GeneralError" stands for all items.
 */
interface PageSettings {
  /**
   * The module has to be one file without relative imports. Its bytes are checked first and then
   * imported from a blob URL, against which a relative path can't be resolved.
   */
  joseCdnUrl: string;
  /**
   * `Jwe` also uses this address as the page's base URL, so the key's cookie belongs to the
   * relay's host.
   */
  publicKeyUrl: string;
  /** "sha384-" and the hash of the encryption module in Base64. */
  integrity: string;
}

/** The page encrypts the batch in `window.data` and posts each result as a message. */
export const workerPage = (settings: PageSettings) => `<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<script>
const { joseCdnUrl, publicKeyUrl, integrity } = ${JSON.stringify(settings)};
${script}
</script>
</head>
<body></body>
</html>`;

/**
 * Plain text for the compiler, so mistakes in it show up only when a page runs. The outer template
 * literal would evaluate a backslash or a dollar sign with a brace, which is why the code joins
 * its strings with "+". A SHA-384 digest has 48 bytes, so the expected value is "sha384-" and 64
 * Base64 characters. The PEM is encoded for the cookie because its line breaks are not allowed
 * there, and it is kept for ten days. When an item fails, `jwe` stays undefined and
 * `JSON.stringify` leaves it out of the success message.
 */
const script = `
const CACHE_TIME = 10 * 24 * 60 * 60 * 1000;

function post(event, data) {
  let text;
  try {
    text = JSON.stringify({ event, data });
  } catch (error) {
    text = JSON.stringify({ event: 'error', data: { key: 'GeneralError', error: describe(error) } });
  }
  window.ReactNativeWebView.postMessage(text);
}

const info = (message) => post('info', { message });
const describe = ({ name, message }) => ({ name, message });
const failure = (name, message) => Object.assign(new Error(message), { name });

function copy(value, errorName) {
  try {
    return JSON.parse(JSON.stringify(value));
  } catch (error) {
    throw failure(errorName, 'Invalid JSON: ' + error.message);
  }
}

async function loadModule() {
  try {
    const response = await fetch(joseCdnUrl, { credentials: 'omit' });
    const bytes = await response.arrayBuffer();
    // Checked here, because browsers ignore an integrity value that they cannot parse.
    const digest = new Uint8Array(await crypto.subtle.digest('SHA-384', bytes));
    if (integrity !== 'sha384-' + btoa(String.fromCharCode(...digest))) {
      throw new Error('The module has another digest (status ' + response.status + ')');
    }
    return await import(URL.createObjectURL(new Blob([bytes], { type: 'text/javascript' })));
  } catch (error) {
    throw failure('ImportError', error.message);
  }
}

function cachedPem() {
  const entry = document.cookie.split(';').find((text) => text.trim().startsWith('pem='));
  return entry ? decodeURIComponent(entry.trim().slice('pem='.length)) : '';
}

async function fetchPem() {
  const response = await fetch(publicKeyUrl, { cache: 'no-store' });
  if (!response.ok) {
    throw new Error('Invalid response pem, pemReq.ok' + response.ok + 'pemReq.status' + response.status);
  }
  const pem = await response.text();
  info('getPem result:' + pem);
  if (!pem) throw new Error('Invalid pem response');
  return pem;
}

async function getPublicKey() {
  let pem, isNew;
  try {
    pem = cachedPem();
    info('localPem is:' + pem);
    isNew = !pem;
    if (isNew) pem = await fetchPem();
  } catch (error) {
    throw failure('FetchPemError', error.message);
  }
  const base64 = pem.replace('-----BEGIN PUBLIC KEY-----', '').replace('-----END PUBLIC KEY-----', '');
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  const key = await crypto.subtle.importKey('spki', bytes, { name: 'RSA-OAEP', hash: 'SHA-256' }, true, ['encrypt']);
  // Stored only after it was imported as a key. Anything else would make every request fail until the cookie expires.
  if (isNew) {
    const expires = new Date(Date.now() + CACHE_TIME).toUTCString();
    document.cookie = 'pem=' + encodeURIComponent(pem) + '; path=/; expires=' + expires;
  }
  return key;
}

async function encrypt({ CompactEncrypt }, item) {
  const publicKey = await getPublicKey();
  const plaintext = {
    headers: item.headers,
    payload: item.payload,
    jwe: {
      jwe_st: item.jwe_st,
      jwe_method: item.method,
      jwe_date: Date.now(),
      jwe_endpoint: item.endpoint,
      jwe_contentType: item.headers['Content-Type'],
    },
  };
  const header = { alg: 'RSA-OAEP-256', enc: 'A128GCM', ...copy(item.jwe_headers, 'ParseErrorHeaders') };
  return new CompactEncrypt(new TextEncoder().encode(JSON.stringify(plaintext)))
    .setProtectedHeader(header)
    .encrypt(publicKey);
}

async function finish(module, item) {
  const { key, endpoint, method } = item;
  let jwe;
  try {
    jwe = await encrypt(module, item);
  } catch (error) {
    post('error', { key, error: describe(error), moreInfo: { key, endpoint, method } });
  }
  post('success', { key, jwe });
}

window.onload = async () => {
  try {
    const module = await loadModule();
    info('beforeParse');
    if (window.data === undefined) info('NO HAY DATA');
    const batch = copy(window.data || [], 'ParseErrorData');
    info('afterParse');
    for (const item of batch) finish(module, item);
  } catch (error) {
    post('error', { key: 'GeneralError', error: describe(error) });
  }
};
`;
