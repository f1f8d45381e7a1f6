/*
 * Lets the user tick the members of a contract whose cards should be shown, then opens the card
 * screen with the contract and the chosen entries. The checkbox and the member card beside it
 * share one handler, so either of them toggles the same selection. The selection lives in this
 * screen's state, and the button stays disabled while it is empty.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPersonalized } from '@/app/buttons';
import { documentText, MemberCard } from '@/app/cards';
import { CheckBox, toggleItem } from '@/app/forms';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useParameters } from '@/app/screen';
import { accessibilityLabelFor } from '@/app/ui';
import { usePreventDoubleTap } from '@/app/ui';
import { Text } from '@/design-system';
import { PressArea } from '@/design-system/PressArea';
import { documentTypeLetters } from '@/services/labels';
import type { ContractBeneficiaryEntry } from '@/services/types';

import { cardMembers, memberName } from './contract';

export function AsociadosMiCarne({ navigation, route }: ScreenProps<'AsociadosMiCarne'>) {
  const { contrato } = route.params;
  const parameter = useParameters();
  // Holds the entry objects themselves. `includes` compares by identity, so `cardMembers` has to
  // give the same objects on each render; copies would leave every checkbox looking unticked.
  const [select, setSelect] = useState<ContractBeneficiaryEntry[]>([]);
  // The spread makes a new array, so sorting in place doesn't touch what `cardMembers` returned.
  // User numbers are compared as numbers: as strings, "10" would come before "2".
  const members = [...cardMembers(contrato)].sort(
    ([, one], [, other]) => Number(one.numUsuario) - Number(other.numUsuario),
  );

  // One guard serves all rows, which is why each call also passes the member it is for.
  const once = usePreventDoubleTap();

  // The update works from the latest selection rather than the one of this render, so toggling two
  // members before a new render keeps both changes.
  const clickCheckBox = (member: ContractBeneficiaryEntry) =>
    once(() => setSelect((last) => toggleItem(last, member)), member);

  return (
    <InnerScreen
      title="Mi carné"
      onBack={() => goBackOr(navigation, 'Home')}
      onClose={() => navigation.replace('Home')}
    >
      <Text>{parameter('MSG_TITLE_MI_CARNE_ASOCIADOS')}</Text>
      {members.map(([key, member]) => (
        <View key={key} style={styles.row}>
          <CheckBox
            label={accessibilityLabelFor(
              memberName(member),
              documentText(member.tipoidentificacionbeneficiario, member.numidentificacionbeneficiario),
            )}
            isChecked={select.includes(member)}
            onPress={() => clickCheckBox(member)}
          />
          {/* Screen readers and keyboards use the checkbox instead of the card. */}
          <PressArea aria-hidden onPress={() => clickCheckBox(member)} style={styles.person}>
            <MemberCard
              member={{
                nombre: member.nombreBeneficiario,
                parentesco: member.parentesco,
                tipoDocumento: documentTypeLetters(member.tipoidentificacionbeneficiario),
                numDoc: member.numidentificacionbeneficiario,
                isBeneficiario: member.tipoUsuario?.toUpperCase() === 'BENEFICIARIO',
              }}
              contract={contrato}
              keepsChevronPlace={false}
            />
          </PressArea>
        </View>
      ))}
      <ButtonPersonalized
        title="VER CARNÉ"
        disabled={select.length === 0}
        onPress={() => navigation.push('MiCarne', { contrato, contratosSeleccionados: select })}
      />
    </InnerScreen>
  );
}

/**
 * The card takes the width that the checkbox leaves free in the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  person: { flex: 1 },
});
