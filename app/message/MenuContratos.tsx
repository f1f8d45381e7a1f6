/*
 * Lets the member choose among several contracts. Each row puts together a name and a state from
 * the two functions that the caller passes in, and is marked if it is the selected contract. A
 * press hands the contract to `ObserverContracts` and changes nothing here: the mark moves once
 * the caller passes another `contratoSeleccionado`.
 */
import { StyleSheet, View } from 'react-native';

import { PREMIUM } from '@/core/constants';
import { Icon, IconTypes, RegularIcons, Text, VariantText } from '@/design-system';
import type { ContractRecord } from '@/services/types';

import { isSameContract, ObserverContracts } from '../observers';
import { colores, estilosGenerales, PickerModal, RadioRow } from '../ui';

interface MenuContratosProps {
  contratos: ContractRecord[];
  contratoSeleccionado?: ContractRecord;
  /**
   * The row splits the result at its spaces, and puts the first word in capitals.
   */
  nombreContrato: (plan: string, contract: ContractRecord) => string;
  /** Returns, for example, "Estado: Habilitado" or "Contrato No. 123 - Habilitado". */
  getNameStateNumber: (contract: ContractRecord) => string | undefined;
  /** Called when the member closes the list. A new selection is announced by `ObserverContracts` instead. */
  updateShow: () => void;
  /**
   * Colours the name blue instead of grey, and makes its first word bold.
   */
  textContractsBlue?: boolean;
}

/**
 * With one contract or none the window opens without rows. The key joins product and number, as
 * contracts of different products can have the same number.
 */
export const MenuContratos = ({ updateShow, contratos, ...others }: MenuContratosProps) => (
  <PickerModal
    title="EPS"
    banner={{
      title: 'Selecciona el plan de EPS',
      icon: <Icon name={RegularIcons.AddressCard} type={IconTypes.regular} width={24} height={24} fill={DARK_BLUE} />,
    }}
    onClose={() => updateShow()}
  >
    {contratos.length > 1 &&
      contratos.map((contract) => (
        <Row key={`${contract.idProduct} ${contract.numContrato}`} contract={contract} {...others} />
      ))}
  </PickerModal>
);

type RowProps = Omit<MenuContratosProps, 'contratos' | 'updateShow'> & { contract: ContractRecord };

function Row({
  contract,
  contratoSeleccionado,
  nombreContrato,
  getNameStateNumber,
  textContractsBlue = false,
}: RowProps) {
  // "plan premium" becomes "PLAN" and "premium", which are drawn as two texts so that the first
  // can be bold. A contract without a name passes an empty text to `nombreContrato`.
  const [first = '', ...following] = nombreContrato(contract.namePlan ?? '', contract).split(' ');
  const state = stateLine(contract, getNameStateNumber(contract));
  const color = textContractsBlue ? colores.coloresPrimarios.azulArvelia4 : colores.gris.grisOscuro2;
  return (
    <RadioRow
      isChecked={contratoSeleccionado !== undefined && isSameContract(contract, contratoSeleccionado)}
      onPress={() => void ObserverContracts.notify(contract)}
      style={styles.row}
    >
      <View style={estilosGenerales.flex}>
        <Text variant={VariantText.h4} style={{ color }}>
          <Text variant={VariantText.h4} bold={textContractsBlue} style={{ color }}>
            {first.toUpperCase()}
          </Text>
          {` ${following.join(' ')}`}
        </Text>
        {state ? <Text style={styles.state}>{state}</Text> : null}
      </View>
    </RadioRow>
  );
}

/**
 * For `PREMIUM`, "Contrato No. 200 - No Habilitado" is broken into two lines at the dash. For
 * others, "Estado: Habilitado" leaves "Habilitado". A missing text, or one without ": " for those
 * others, gives an empty or undefined result, and the row then leaves the state out. `idProduct`
 * can be text, hence `Number`.
 */
const stateLine = ({ idProduct }: ContractRecord, text = '') =>
  Number(idProduct) === PREMIUM ? text.replace(' - ', '\n') : text.split(': ')[1];

const DARK_BLUE = colores.coloresPrimarios.azulArvelia1;

const styles = StyleSheet.create({
  row: { minHeight: 64, borderBottomWidth: 1, borderBottomColor: colores.gris.grisClaro1 },
  state: { marginTop: 4, color: colores.gris.grisOscuro2 },
});
