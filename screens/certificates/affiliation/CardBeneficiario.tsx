/*
 * Shows a family member as a radio option with name, document and relationship. The parent owns
 * the selection: `isChecked` and `onPress` go straight to the row, and the card keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import { colores, RadioRow } from '@/app/ui';
import { constantesLocales } from '@/core/constants';
import { modificarNombre } from '@/core/requests';
import { CaseTypes, Text, VariantText } from '@/design-system';
import type { FamilyMemberRecord } from '@/services/familyGroup';
import { documentTypeLetters, obtenerParentesco } from '@/services/labels';

const { BENEFICIARIO, SEGUNDO_COTIZANTE } = constantesLocales;

/** Spouses ("CO") are shown as second contributors, and everybody else as beneficiaries. */
function relationship({ parentesco, descParent }: FamilyMemberRecord): string {
  // A missing relationship also counts as a beneficiary, because only "CO" is compared.
  const isBeneficiary = parentesco !== 'CO';
  // This case returns the bare code "CO", without a prefix or a looked-up name.
  if (!isBeneficiary && descParent === 'TITULAR') return parentesco;
  // Codes have at most two letters and are looked up, as "HI" is; a longer value is taken as a
  // name that can be shown as it is.
  const name = parentesco && parentesco.length > 2 ? parentesco : obtenerParentesco(parentesco);
  return `${isBeneficiary ? BENEFICIARIO : SEGUNDO_COTIZANTE} ${name}`;
}

interface CardBeneficiarioProps {
  member: FamilyMemberRecord;
  isChecked: boolean;
  onPress: () => void;
}

export const CardBeneficiario = ({ member, ...choice }: CardBeneficiarioProps) => (
  <RadioRow {...choice} style={styles.card}>
    <View style={styles.texts}>
      <Text variant={VariantText.h4} bold caseType={CaseTypes['Title Case']} style={styles.name}>
        {modificarNombre(member.nombre)}
      </Text>
      <Text style={styles.detail}>{`${documentTypeLetters(member.tipDoc)} ${member.numDoc}`}</Text>
      <Text caseType={CaseTypes['Title Case']} style={styles.detail}>
        {relationship(member)}
      </Text>
    </View>
  </RadioRow>
);

const styles = StyleSheet.create({
  card: { ...card, padding: 14 },
  texts: { flex: 1, gap: 3 },
  name: { color: colores.coloresPrimarios.azulArvelia1 },
  detail: { color: colores.gris.grisOscuro2 },
});
