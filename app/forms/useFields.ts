import { use, useRef, useState } from 'react';

import { blockTouches, type FormField, moveFocusTo, ScrollToContext, takesFocus } from '../ui';

/**
 * Shows the errors of a form. `errors` has an entry for each field, in their order on the screen, which is empty for
 * valid fields. A field shows its error after `markTouched`, and all fields do after `validateForm`.
 */
export function useFields<Name extends string>(errors: Record<Name, string>) {
  const fields = useRef<Partial<Record<Name, FormField | null>>>({});
  const [reviewed, setReviewed] = useState<readonly Name[]>([]);
  const scrollTo = use(ScrollToContext);
  const names = Object.keys(errors) as Name[];
  const firstInvalid = names.find((name) => errors[name]) ?? null;

  const fieldRef = (name: Name) => (field: FormField | null) => {
    fields.current[name] = field;
  };

  return {
    /** For a field that gets its error from elsewhere. */
    fieldRef,

    field: (name: Name) => ({
      ref: fieldRef(name),
      messageError: reviewed.includes(name) ? errors[name] : '',
    }),

    markTouched(name: Name) {
      setReviewed((others) => (others.includes(name) ? others : [...others, name]));
    },

    /**
     * Call this before sending the form. It moves the focus to the first invalid field, and returns whether there is
     * none. If some errors don't prevent sending, pass the first field that does prevent it, or null.
     */
    validateForm(invalidName = firstInvalid): boolean {
      setReviewed(names);
      const field = invalidName && fields.current[invalidName];
      // The page can scroll. The second half of a double tap must not press what moves under the finger.
      if (field) blockTouches();
      if (field && !takesFocus(field)) scrollTo(field);
      moveFocusTo(field);
      return invalidName === null;
    },
  };
}
