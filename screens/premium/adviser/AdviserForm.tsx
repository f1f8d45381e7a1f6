import { useState } from 'react';

import { ButtonPersonalized } from '@/app/buttons';
import {
  cityPickerHeading,
  departmentPickerHeading,
  fieldColorsOnWhite,
  InputForm,
  SelectorField,
  useFields,
} from '@/app/forms';
import { ObserverContracts } from '@/app/observers';
import { useParameters } from '@/app/screen';
import { colores, svgIcon } from '@/app/ui';
import { GlobalData } from '@/core/store';
import { Text, VariantText } from '@/design-system';
import { epsContract, ownEntry } from '@/services/membership';
import { residenceOf } from '@/services/personalData';
import { type DaneTownRow, departmentsOf, isSameCode } from '@/services/towns';
import type { Persona } from '@/services/types';

import type { AdviserRequest } from '../servicioFacturaPremium';
import { findErrors } from './formErrors';
import { homeDepartment, preselectedTown } from './residence';

interface AdviserFormProps {
  person: Persona;
  /** Undefined while they load, and an empty list if that has failed. */
  towns?: readonly DaneTownRow[];
  loadTowns: () => Promise<void>;
  onSend: (request: AdviserRequest) => void;
}

function epsContractNumber(person: Persona): string | undefined {
  const contract = epsContract(ObserverContracts.contracts, person);
  const entry = ownEntry(contract, person);
  return entry && entry.estadoBeneficiarioContrato !== 'EXCLUIDO' ? contract?.numContrato : undefined;
}

/** The icon looks like the icons of `SelectorField`. */
const blueIconProps = (name: 'Mobile' | 'Envelope') => ({
  icon: svgIcon(name, colores.coloresPrimarios.azulArvelia4),
  iconWidth: 24,
  iconHeight: 24,
});

const byName = (one: DaneTownRow, other: DaneTownRow) => (one.DptoName < other.DptoName ? -1 : 1);

export function AdviserForm({ person, towns, loadTowns, onSend }: AdviserFormProps) {
  const { datosBasicosGenericos: self, personaNatural } = person;
  const parameter = useParameters(GlobalData.StringConstants);
  const [contract] = useState(() => epsContractNumber(person));
  const recorded = {
    // The insurer sometimes sends a JSON number, which a text field would not show.
    celular: String(personaNatural?.datosBasicos?.celular ?? ''),
    correoElectronico: self.mail ?? '',
  };
  const [celular, setCelular] = useState(recorded.celular);
  const [correoElectronico, setCorreoElectronico] = useState(recorded.correoElectronico);
  const [chosen, setChosen] = useState<{ department?: DaneTownRow; town?: DaneTownRow }>({});

  const residence = residenceOf(person);
  const fetchItems = towns?.length ? undefined : loadTowns;
  const departments = departmentsOf(towns ?? []).sort(byName);
  const department = chosen.department ?? homeDepartment(departments, residence);
  const townsInDepartment = (towns ?? []).filter(({ DptoCode }) => isSameCode(DptoCode, department?.DptoCode));
  const town = chosen.town ?? (department && preselectedTown(department, townsInDepartment, residence));
  const { field, markTouched, validateForm } = useFields(
    findErrors(recorded, { department: department?.DptoName, city: town?.TownName, celular, correoElectronico }),
  );

  const changeCelular = (text: string) => {
    setCelular(text);
    markTouched('celular');
  };
  const changeCorreo = (text: string) => {
    setCorreoElectronico(text);
    markTouched('correoElectronico');
  };

  const send = () => {
    if (!validateForm() || !department || !town) return;
    onSend({
      nombreCompleto: self.nombreCompleto,
      tipoDocumento: self.tipoIdentificacion,
      numeroDocumento: self.numIdentificacion,
      deptoContract: department.DptoName,
      cityContract: town.TownName,
      celular,
      correoElectronico,
      contrato: contract,
    });
  };

  return (
    <>
      <Text variant={VariantText.h4}>
        {String(parameter('MSG_PLAN_PREMIUM_EPS'))
          .split('**')
          .map((piece, index) => (
            <Text key={index} variant={VariantText.h4} bold={index === 1}>
              {piece}
            </Text>
          ))}
      </Text>
      <Text variant={VariantText.h4}>Déjanos tus datos.</Text>
      <SelectorField
        label="Departamento"
        {...departmentPickerHeading}
        listItems={towns && departments}
        fetchItems={fetchItems}
        field_label="DptoName"
        currentSelected={department?.DptoName}
        actionItem={(next) => setChosen({ department: next })}
        {...field('department')}
      />
      <SelectorField
        label="Ciudad"
        {...cityPickerHeading}
        listItems={towns && townsInDepartment}
        fetchItems={fetchItems}
        field_label="TownName"
        currentSelected={town?.TownName}
        actionItem={(next) => setChosen({ department, town: next })}
        {...field('city')}
      />
      <InputForm
        {...fieldColorsOnWhite}
        defaultText="Celular"
        autoComplete="tel"
        {...blueIconProps('Mobile')}
        textInput={celular}
        setValueToUpdate={changeCelular}
        validateInput={false}
        {...field('celular')}
        verticalMargin={0}
      />
      <InputForm
        {...fieldColorsOnWhite}
        defaultText="Correo electrónico"
        autoComplete="email"
        {...blueIconProps('Envelope')}
        textInput={correoElectronico}
        setValueToUpdate={changeCorreo}
        validateInput={false}
        {...field('correoElectronico')}
        verticalMargin={0}
      />
      <ButtonPersonalized title="ENVIAR" onPress={send} />
    </>
  );
}
