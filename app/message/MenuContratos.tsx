import { use } from 'react';
import { Modal, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { PREMIUM } from '@/core/constants';
import { Icon, IconTypes, RegularIcons, Text, VariantText } from '@/design-system';
import type { ContractRecord } from '@/services/types';

import { BannerInformativo, colores, estilosGenerales, GeneralStatusBarColor, HeaderGeneral } from '../look';
import { isSameContract, ObserverContracts } from '../observers';

const TITLE = 'Selecciona el plan de EPS';

interface MenuContratosProps {
  contratos: ContractRecord[];
  contratoSeleccionado?: ContractRecord;
  /** The label of a plan. */
  nombreContrato: (plan: string) => string;
  /** Number and state of a contract, such as "Estado: Habilitado" or "Contrato No. 123 - Habilitado". */
  getNameStateNumber: (contract: ContractRecord) => string | undefined;
  /** The member leaves without a choice. A choice is told by `ObserverContracts`. */
  updateShow: () => void;
  textContractsBlue?: boolean;
}

/** Lets the member choose the contract that the screens are about. Its owner shows it and takes it away. */
export function MenuContratos({ updateShow, contratos, ...others }: MenuContratosProps) {
  const insets = use(SafeAreaInsetsContext);
  return (
    <Modal visible animationType="slide" statusBarTranslucent onRequestClose={updateShow} aria-label={TITLE}>
      <GeneralStatusBarColor gradient />
      <HeaderGeneral title="EPS" isVisibleBack isVisibleClose onPressClose={updateShow} />
      <BannerInformativo
        title={TITLE}
        icon={<Icon name={RegularIcons.AddressCard} type={IconTypes.regular} width={24} height={24} fill={DARK_BLUE} />}
      />
      <ScrollView role="radiogroup" aria-label={TITLE} contentContainerStyle={{ paddingBottom: insets?.bottom }}>
        {contratos.length > 1 &&
          contratos.map((contract) => (
            <Row key={`${contract.idProduct} ${contract.numContrato}`} contract={contract} {...others} />
          ))}
      </ScrollView>
    </Modal>
  );
}

type RowProps = Omit<MenuContratosProps, 'contratos' | 'updateShow'> & { contract: ContractRecord };

function Row({
  contract,
  contratoSeleccionado,
  nombreContrato,
  getNameStateNumber,
  textContractsBlue = false,
}: RowProps) {
  const isSelected = contratoSeleccionado !== undefined && isSameContract(contract, contratoSeleccionado);
  const [first = '', ...following] = nombreContrato(contract.namePlan ?? '').split(' ');
  const state = stateLine(contract, getNameStateNumber(contract));
  const color = textContractsBlue ? colores.coloresPrimarios.azulArvelia4 : colores.gris.grisOscuro2;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={() => void ObserverContracts.notify(contract)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={estilosGenerales.radioButton}>
        {isSelected && <View style={estilosGenerales.radioButtonInterno} />}
      </View>
      <View style={estilosGenerales.flex}>
        <Text variant={VariantText.h4} style={{ color }}>
          <Text variant={VariantText.h4} bold={textContractsBlue} style={{ color }}>
            {first.toUpperCase()}
          </Text>
          {` ${following.join(' ')}`}
        </Text>
        {state ? <Text style={styles.state}>{state}</Text> : null}
      </View>
    </Pressable>
  );
}

/** A premium contract has its number above its state; of any other only the state is shown. */
const stateLine = ({ idProduct }: ContractRecord, text = '') =>
  Number(idProduct) === PREMIUM ? text.replace(' - ', '\n') : text.split(': ')[1];

const DARK_BLUE = colores.coloresPrimarios.azulArvelia1;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 64,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colores.gris.grisClaro1,
  },
  pressed: { backgroundColor: colores.gris.grisClaro2 },
  state: { marginTop: 4, color: colores.gris.grisOscuro2 },
});
