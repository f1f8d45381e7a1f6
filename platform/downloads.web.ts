/** The member can save the document when the browser shows it. */
export async function download(name: string, base64: string): Promise<string> {
  const bytes = Uint8Array.from(atob(base64), (char) => char.charCodeAt(0));
  return URL.createObjectURL(new File([bytes], name, { type: 'application/pdf' }));
}

export function removeDownloads(): void {}
