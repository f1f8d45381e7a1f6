// Not in the page's local storage: that is the key-value store, and the app empties it by the key.
const folder = () => caches.open('documents');
const address = (name: string) => `/documents/${name}`;

export const files = {
  exists: async (name: string): Promise<boolean> => (await (await folder()).match(address(name))) !== undefined,
  read: async (name: string): Promise<string> => {
    const file = await (await folder()).match(address(name));
    if (!file) throw new Error(`There is no file ${name}.`);
    return file.text();
  },
  write: async (name: string, text: string): Promise<void> => (await folder()).put(address(name), new Response(text)),
  remove: async (name: string): Promise<void> => {
    await (await folder()).delete(address(name));
  },
};
