/** Tells listeners of what changes, such as components: `useSyncExternalStore(changes.subscribe, () => value)`. */
export function createEmitter() {
  const listeners = new Set<() => void>();
  const announce = () => listeners.forEach((listener) => listener());
  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    announce,
    /** For who comes and goes. Answers the function by which it goes. */
    join<Member>(present: Set<Member>, member: Member) {
      present.add(member);
      announce();
      return () => {
        present.delete(member);
        announce();
      };
    },
  };
}
