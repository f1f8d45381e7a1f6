/*
 * Lets the user pick whom an affiliation certificate is about. For the holder or everybody the
 * certificate is requested from here, while a single member is picked on the next screen, which
 * gets the same group. Messages and download state come from hooks and are shown by the
 * surrounding layout.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ButtonPersonalized } from '@/app/buttons';
import { CircularCheckInput } from '@/app/forms';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useMessage } from '@/app/screen';
import { parameter } from '@/core/store';
import { Text } from '@/design-system';
import { type CertificateKind, EVERYBODY, HOLDER, ONE_MEMBER } from '@/services/affiliationCertificates';
import { isPayerOnly } from '@/services/membership';

import { useAffiliationCertificate } from './useAffiliationCertificate';

/**
 * The order here is the order on the screen. The holder's entry is filtered out below for some
 * contracts.
 */
const KINDS: [kind: CertificateKind, label: string][] = [
  [HOLDER, 'Titular del contrato'],
  [EVERYBODY, 'Todos los usuarios del contrato'],
  [ONE_MEMBER, 'Un usuario específico del contrato'],
];

export function CertificadoAfiliacion({ navigation, route: { params: group } }: ScreenProps<'CertificadoAfiliacion'>) {
  // The same object goes to the certificate hook and the layout, so messages from the hook appear
  // on this screen.
  const messages = useMessage();
  const { isDownloading, descargarCertificado } = useAffiliationCertificate(navigation, messages);
  // Undefined until an option is pressed, which keeps the button disabled.
  const [chosen, setChosen] = useState<CertificateKind>();
  const back = () => navigation.replace('InicioCertificados');

  // Holders who only pay for a contract are not covered by it, so there is no certificate about them.
  const kinds = KINDS.filter(([kind]) => kind !== HOLDER || !isPayerOnly(group.contrato));
  // The group travels along as route parameters, because the next screen needs its members and its
  // contract.
  const handlePress = (kind: CertificateKind) =>
    kind === ONE_MEMBER
      ? navigation.replace('ListaBeneficiariosAfiliacion', group)
      : descargarCertificado({ group, kind });

  return (
    <InnerScreen
      title="Certificado de afiliación"
      onBack={back}
      message={messages.message}
      isDownloading={isDownloading}
    >
      <Text>{parameter('MSG_CERT_AFIL_TIPO_CERTIFICADO')}</Text>
      <View role="radiogroup">
        {kinds.map(([kind, label]) => (
          <CircularCheckInput key={kind} text={label} isChecked={kind === chosen} onPress={() => setChosen(kind)} />
        ))}
      </View>
      <ButtonPersonalized
        title={chosen === ONE_MEMBER ? 'CONTINUAR' : 'GENERAR'}
        disabled={!chosen}
        onPress={() => chosen && handlePress(chosen)}
      />
    </InnerScreen>
  );
}
