/**
 * Turns the bytes of a request into form data, a plain object or a JSON value, depending on the
 * content type. Text that is not valid JSON comes back unchanged.
 */
export async function readBody(bytes: Buffer, contentType = ''): Promise<unknown> {
  if (contentType.startsWith('multipart/form-data; boundary=')) {
    return new Response(new Uint8Array(bytes), { headers: { 'Content-Type': contentType } }).formData();
  }
  const text = bytes.toString();
  if (contentType.startsWith('application/x-www-form-urlencoded')) {
    // The last value of a repeated field wins: "a=1&a=2" gives { a: '2' }.
    return Object.fromEntries(new URLSearchParams(text));
  }
  return parseJson(text);
}

export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
