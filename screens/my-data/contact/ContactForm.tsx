/*
 * Shows the fields for a person's contact details and holds what is typed until it is saved. The
 * first render turns the person into a flat set of texts, which stays as the reference for
 * validation while a second copy takes the changes. Errors are computed again from both on each
 * render. The department and town pickers work on the list of towns that the parent passes in, and
 * saving hands the whole contact to the parent, not just the changes.
 */
import { useState } from 'react';

import { cityPickerHeading, departmentPickerHeading, InputForm, SelectorField, useFields } from '@/app/forms';
import type { ContactChanges } from '@/services/personalData';
import { type DaneTownRow, departmentsOf, isSameCode } from '@/services/towns';
import type { Persona } from '@/services/types';

import { iconFieldProps } from '../iconFieldProps';
import { SaveButton } from '../SaveButton';
import { contactErrors, contactOf } from './contact';

interface ContactFormProps {
  person: Persona;
  /** Undefined while they load, and an empty list if that has failed. */
  towns?: readonly DaneTownRow[];
  loadTowns: () => Promise<void>;
  requireNetwork: () => Promise<boolean>;
  onSave: (contact: ContactChanges) => Promise<void>;
}

export function ContactForm({ person, towns, loadTowns, requireNetwork, onSave }: ContactFormProps) {
  // Read once, when the form mounts. A later change of the person prop alters neither the
  // reference nor the typed values.
  const [recorded] = useState(() => contactOf(person));
  const [contact, setContact] = useState(recorded);
  const { field, markTouched, validateForm } = useFields(contactErrors(recorded, contact));

  // Builds on the last state rather than on the rendered contact, because autofill can change
  // several fields before the next render, and each change has to keep the earlier ones.
  const change = (changes: Partial<ContactChanges>) => setContact((last) => ({ ...last, ...changes }));
  const textField = (name: Parameters<typeof field>[0], icon: Parameters<typeof iconFieldProps>[0]) => ({
    ...iconFieldProps(icon),
    ...field(name),
    textInput: contact[name],
    setValueToUpdate: (text: string) => {
      change({ [name]: text });
      markTouched(name);
    },
  });

  const department = towns?.find(({ DptoCode }) => isSameCode(DptoCode, contact.cod_dep));
  // Town choices are limited to the chosen department. Both results stay undefined until the towns
  // arrive, and the pickers then show the recorded names.
  const townsInDepartment = towns?.filter(({ DptoCode }) => isSameCode(DptoCode, contact.cod_dep));
  const town = townsInDepartment?.find(({ TownCode }) => isSameCode(TownCode, contact.cod_ciu));
  // Passed while there are no towns, either unloaded or failed, so that the pickers can load them.
  // Once there are rows, it is undefined.
  const fetchItems = towns?.length ? undefined : loadTowns;

  // Choosing a department empties the town and its code, so contactErrors asks for a town again
  // and the old one cannot be sent with the new department.
  return (
    <>
      <InputForm defaultText="Celular" autoComplete="tel" {...textField('celular_cont', 'Mobile')} />
      <InputForm defaultText="Teléfono fijo" optional autoComplete="tel" {...textField('telefono_cont', 'Phone')} />
      <InputForm defaultText="Correo electrónico" autoComplete="email" {...textField('correo_cont', 'Envelope')} />
      <InputForm
        defaultText="Dirección de residencia"
        autoComplete="street-address"
        {...textField('direccion_cont', 'Locationdot')}
      />
      <SelectorField
        {...field('departamento_cont')}
        label="Departamento de residencia"
        {...departmentPickerHeading}
        listItems={towns && departmentsOf(towns)}
        fetchItems={fetchItems}
        field_label="DptoName"
        currentSelected={department?.DptoName ?? contact.departamento_cont}
        actionItem={({ DptoName, DptoCode }) =>
          change({ departamento_cont: DptoName, cod_dep: DptoCode, municipio_cont: '', cod_ciu: '' })
        }
      />
      <SelectorField
        {...field('municipio_cont')}
        label="Municipio de residencia"
        {...cityPickerHeading}
        listItems={townsInDepartment}
        fetchItems={fetchItems}
        field_label="TownName"
        currentSelected={town?.TownName ?? contact.municipio_cont}
        actionItem={({ TownName, TownCode }) => change({ municipio_cont: TownName, cod_ciu: TownCode })}
      />
      <SaveButton {...{ requireNetwork, validateForm }} onSave={() => onSave(contact)} />
    </>
  );
}
