import { use, useRef, useState } from 'react';

import { blockTouches, type FormField, moveFocusTo, ScrollToContext, takesFocus } from '../ui';

/** `errors` has an entry for each field, in the order on the screen. The entry of a valid field is empty. */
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
    /** Like `field`, but only returns the ref, for a field that gets its error from elsewhere. */
    fieldRef,

    field: (name: Name) => ({
      ref: fieldRef(name),
      messageError: reviewed.includes(name) ? errors[name] : '',
    }),

    markTouched(name: Name) {
      setReviewed((others) => (others.includes(name) ? others : [...others, name]));
    },

    /** If some errors don't prevent sending the form, pass the first field whose error does, or null. */
    validateForm(invalidName = firstInvalid): boolean {
      setReviewed(names);
      const field = invalidName && fields.current[invalidName];
      // The page may scroll now. The second half of a double tap must not press whatever moves under the finger.
      if (field) blockTouches();
      if (field && !takesFocus(field)) scrollTo(field);
      moveFocusTo(field);
      return invalidName === null;
    },
  };
}
