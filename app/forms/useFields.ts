import { use, useRef, useState } from 'react';

import { blockTouches, type FormField, moveFocusTo, ScrollToContext, takesFocus } from '../ui';

/**
 * The fields of a form, by the names of what is wrong with each, in the order in which they stand. A field says so once
 * it was reviewed, and all of them do once the form was sent.
 */
export function useFields<Name extends string>(errors: Record<Name, string>) {
  const fields = useRef<Partial<Record<Name, FormField | null>>>({});
  const [reviewed, setReviewed] = useState<readonly Name[]>([]);
  const scrollTo = use(ScrollToContext);
  const names = Object.keys(errors) as Name[];
  const firstWrong = names.find((name) => errors[name]) ?? null;

  const fieldRef = (name: Name) => (field: FormField | null) => {
    fields.current[name] = field;
  };

  return {
    /** For a field that learns from elsewhere what is wrong with it. */
    fieldRef,

    /** What the field itself takes. */
    field: (name: Name) => ({
      ref: fieldRef(name),
      messageError: reviewed.includes(name) ? errors[name] : '',
    }),

    markTouched(name: Name) {
      setReviewed((others) => (others.includes(name) ? others : [...others, name]));
    },

    /**
     * To be asked before the form is sent. The first wrong field may be out of sight by then, and is led to. A form that
     * some mistakes don't stop names the field that does, or null.
     */
    validateForm(wrong = firstWrong): boolean {
      setReviewed(names);
      const field = wrong && fields.current[wrong];
      // What the page moves under the finger is not to take a second tap.
      if (field) blockTouches();
      if (field && !takesFocus(field)) scrollTo(field);
      moveFocusTo(field);
      return wrong === null;
    },
  };
}
