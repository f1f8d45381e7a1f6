/** Tells listeners of what changes, such as components: `useSyncExternalStore(changes.subscribe, () => value)`. */
export function createChanges() {
  const listeners = new Set<() => void>();
  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    announce: () => listeners.forEach((listener) => listener()),
  };
}
