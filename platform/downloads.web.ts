/** The browser itself offers to keep the document, once it is shown. */
export async function download(name: string, base64: string): Promise<string> {
  const bytes = Uint8Array.from(atob(base64), (char) => char.charCodeAt(0));
  return URL.createObjectURL(new File([bytes], name, { type: 'application/pdf' }));
}

/** Nothing is kept here. */
export function removeDownloads(): void {}
