// Don't use local storage. It contains the app's key-value store, whose clean-up removes unknown keys.
const openFolder = () => caches.open('documents');
const urlOf = (name: string) => `/documents/${name}`;

export const files = {
  exists: async (name: string): Promise<boolean> => (await (await openFolder()).match(urlOf(name))) !== undefined,
  read: async (name: string): Promise<string> => {
    const file = await (await openFolder()).match(urlOf(name));
    if (!file) throw new Error(`There is no file ${name}.`);
    return file.text();
  },
  write: async (name: string, text: string): Promise<void> => (await openFolder()).put(urlOf(name), new Response(text)),
  remove: async (name: string): Promise<void> => {
    await (await openFolder()).delete(urlOf(name));
  },
};
