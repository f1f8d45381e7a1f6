/*
 * Shows a fixed title within the common screen frame, which indicates loading until the signed-in
 * person is known. Going back replaces the screen with "PlanPremium", so the form doesn't stay in
 * the history.
 */
import { StyleSheet } from 'react-native';

import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { colores } from '@/app/ui';
import { Text } from '@/design-system';

import { useSignedInPerson } from '../useSignedInPerson';

/** A placeholder for a form for members who are covered by another person's plan. */
export const FormularioConsultarFactura = ({ navigation }: ScreenProps<'FormularioConsultarFactura'>) => (
  <InnerScreen
    title="Formulario Consultar Factura"
    onBack={() => navigation.replace('PlanPremium')}
    isLoading={useSignedInPerson(navigation).isLoading}
  >
    <Text align="center" style={styles.title}>
      Formulario Consultar Factura
    </Text>
  </InnerScreen>
);

/**
 * The line height is raised along with the font size, to leave room for the tall letters.
 */
const styles = StyleSheet.create({
  title: { fontSize: 40, lineHeight: 48, color: colores.coloresPrimarios.azulArvelia4 },
});
