import { use, useRef } from 'react';
import { Platform, TextInput, type View } from 'react-native';

import { SightContext } from '../look';

type Field = View | TextInput;

const isWritten = (field: Field) => 'isFocused' in field;

/**
 * The fields of a form, each called like its error: `ref={fieldRef('celular')}`. The first wrong one may be out of sight
 * when the form is refused.
 */
export function useFields<Name extends string>() {
  const fields = useRef<Partial<Record<Name, Field | null>>>({});
  const bringToSight = use(SightContext);

  const fieldRef = (name: Name) => (field: Field | null) => {
    fields.current[name] = field;
  };

  /** Leads to the first field with an error. Answers whether there is one. */
  const showFirstError = (errors: Record<Name, string>): boolean => {
    const name = (Object.keys(errors) as Name[]).find((each) => errors[each]);
    const field = name && fields.current[name];
    if (field) {
      // On a phone only what is written in can have the focus.
      if (Platform.OS === 'web' || isWritten(field)) field.focus();
      else bringToSight(field);
    }
    return name !== undefined;
  };

  return { fieldRef, showFirstError };
}
