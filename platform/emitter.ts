/** Notifies listeners of changes. In components: `useSyncExternalStore(emitter.subscribe, () => value)`. */
export function createEmitter() {
  const listeners = new Set<() => void>();
  const emit = () => listeners.forEach((listener) => listener());
  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    emit,
    // Listeners hear of both the addition and the removal. The caller owns the set, which holds an
    // item once, so a single removal undoes repeated registrations.
    register<Item>(items: Set<Item>, item: Item) {
      items.add(item);
      emit();
      return () => {
        items.delete(item);
        emit();
      };
    },
  };
}
