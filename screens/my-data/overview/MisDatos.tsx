import { View, StyleSheet } from 'react-native';

import { CargarArchivo } from '@/app/files';
import { StartScreen } from '@/app/frame';
import { Loading } from '@/app/look';
import { MessageButton, PermisoDenegado } from '@/app/message';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useParameters } from '@/app/screen';
import { GlobalData } from '@/core/store';
import { refreshSignedInPerson } from '@/services/signedInPerson';
import { verificarPermisoVista } from '@/services/viewPermissions';

import { ProfilePicture } from '../photo/ProfilePicture';
import { usePhotoChange } from '../photo/usePhotoChange';
import { BasicData } from './BasicData';
import { ContactData } from './ContactData';

/** The member's own record, with the ways to correct it. */
export function MisDatos({ navigation, route }: ScreenProps<'MisDatos'>) {
  const parameter = useParameters(GlobalData.StringConstants);
  const { message, showMessage, leaveAfter, hideMessage, hasNetwork } = useMessage();
  const photoChange = usePhotoChange('MisDatos', { showMessage, hasNetwork });
  const back = () => navigation.replace(route.params?.backScreen === 'Certificados' ? 'InicioCertificados' : 'Home');

  const { data: person, isLoading } = useLoad(
    async (_query, isCurrent) => {
      const refreshed = await refreshSignedInPerson(isCurrent);
      if (await verificarPermisoVista('misDatos')) return refreshed;
      leaveAfter('permiso_denegado', () => navigation.replace('Home'), { children: <PermisoDenegado /> });
    },
    () => leaveAfter('error_interno', back),
  );

  return (
    <>
      <StartScreen
        navigation={navigation}
        name="MisDatos"
        screen="MisDatos"
        title={parameter('TXT_MIS_DATOS_TITLE')}
        onBack={back}
        {...{ isLoading, message }}
      >
        {person && (
          <View style={styles.cards}>
            <ProfilePicture photo={photoChange.photo} onPress={photoChange.choose} />
            <BasicData navigation={navigation} person={person} />
            <ContactData navigation={navigation} person={person} />
          </View>
        )}
      </StartScreen>
      {photoChange.isSending && <Loading behindMessage />}
      <CargarArchivo {...photoChange.picker} />
    </>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 20 },
});
