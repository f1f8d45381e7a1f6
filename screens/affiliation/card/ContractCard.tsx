/*
 * Shows a contract as one pressable card with the plan name, the contract number, the names of its
 * members and a chevron. The whole card is a single button that calls `onPress`, so the caller
 * decides what choosing a contract does. The names come from `cardMembers`, whose keys serve as
 * the React keys.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import { colores } from '@/app/ui';
import { CaseTypes, Icon, IconTypes, Text, VariantText } from '@/design-system';
import type { ContractRecord } from '@/services/types';

import { cardMembers, memberName } from './contract';

/** Lists the names of the members, because that is how people recognise their contract. */
export const ContractCard = ({ contract, onPress }: { contract: ContractRecord; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
    <View style={styles.texts}>
      <Text variant={VariantText.h4} bold caseType={CaseTypes['Title Case']} style={styles.name}>
        {contract.namePlan}
      </Text>
      <Text>Contrato No. {contract.numContrato}</Text>
      {[...cardMembers(contract)].map(([key, member]) => (
        <Text key={key}>{memberName(member)}</Text>
      ))}
    </View>
    <Icon
      name="Chevronright"
      type={IconTypes.regular}
      width={24}
      height={24}
      fill={colores.coloresPrimarios.azulArvelia4}
    />
  </Pressable>
);

/**
 * `texts` takes all the width beside the chevron, so long names wrap instead of pushing it out of
 * the card.
 */
const styles = StyleSheet.create({
  card: { ...card, flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14 },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 3 },
  name: { color: colores.coloresPrimarios.azulArvelia1 },
});
