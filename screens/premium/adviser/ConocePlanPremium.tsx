import { StyleSheet, View } from 'react-native';

import { ButtonPersonalized } from '@/app/buttons';
import { colores, column } from '@/app/ui';
import { PageScreen } from '@/app/webPages';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useOnMount, useParameters } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { settings } from '@/core/environment';

import { useSignedInPerson } from '../useSignedInPerson';

export function ConocePlanPremium({ navigation, route }: ScreenProps<'ConocePlanPremium'>) {
  const parameter = useParameters();
  useSignedInPerson(navigation);
  useOnMount(() => void ReportEvent.reportarFirebase(43));
  const close = () => navigation.replace('PlanPremium');
  return (
    <PageScreen
      title={route.params?.title ?? ''}
      url={parameter('URL_CONTACTO_PREMIUM') || settings.PREMIUM_URL}
      onBack={() => goBackOr(navigation, 'PlanPremium')}
      onClose={close}
      onFail={close}
    >
      <View style={styles.foot}>
        <ButtonPersonalized
          title="CONTACTAR ASESOR"
          onPress={() => navigation.replace('ContactarAsesorPremium', route.params)}
          style={column}
        />
      </View>
    </PageScreen>
  );
}

const styles = StyleSheet.create({
  foot: { padding: 14, borderTopWidth: 1, borderTopColor: colores.gris.grisClaro1 },
});
