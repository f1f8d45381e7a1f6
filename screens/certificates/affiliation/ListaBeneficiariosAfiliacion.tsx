/*
 * Lets the user pick one member of the group and requests a certificate about that person. The
 * members come from the route parameters, without the holder and without people who lack a
 * document. Going back returns the same group to the previous screen, while closing leaves for the
 * start of the certificates.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPersonalized } from '@/app/buttons';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useMessage } from '@/app/screen';
import { parameter } from '@/core/store';
import { Text } from '@/design-system';
import { ONE_MEMBER } from '@/services/affiliationCertificates';
import type { FamilyMemberRecord } from '@/services/familyGroup';

import { CardBeneficiario } from './CardBeneficiario';
import { hasDocument } from './certificateRequests';
import { useAffiliationCertificate } from './useAffiliationCertificate';

export function ListaBeneficiariosAfiliacion({
  navigation,
  route: { params: group },
}: ScreenProps<'ListaBeneficiariosAfiliacion'>) {
  const messages = useMessage();
  const { isDownloading, descargarCertificado } = useAffiliationCertificate(navigation, messages);
  // Holds the record itself and is compared by identity. Filtering keeps the same objects, so the
  // comparison still holds after a render.
  const [chosen, setChosen] = useState<FamilyMemberRecord>();
  // Without a type and number the request could not name the person, so such members are not
  // offered. The holder, marked "T", has an option of their own on the previous screen.
  const members = group.listaBeneficiarios.filter((member) => member.parentesco !== 'T' && hasDocument(member));

  // If nobody is left after filtering, the text, the options and the button are all omitted.
  return (
    <InnerScreen
      title="Selección de usuario"
      onBack={() => navigation.replace('CertificadoAfiliacion', group)}
      onClose={() => navigation.replace('InicioCertificados')}
      message={messages.message}
      isDownloading={isDownloading}
    >
      {members.length > 0 && (
        <>
          <Text>{parameter('MSG_CERT_AFIL_SEL_USUARIO')}</Text>
          <View role="radiogroup" style={styles.members}>
            {members.map((member) => (
              <CardBeneficiario
                key={`${member.tipDoc} ${member.numDoc}`}
                member={member}
                isChecked={member === chosen}
                onPress={() => setChosen(member)}
              />
            ))}
          </View>
          <ButtonPersonalized
            title="GENERAR"
            disabled={!chosen}
            onPress={() => descargarCertificado({ group, kind: ONE_MEMBER, member: chosen })}
          />
        </>
      )}
    </InnerScreen>
  );
}

const styles = StyleSheet.create({
  members: { gap: 12 },
});
