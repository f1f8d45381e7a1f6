/*
 * Shows the overview of the member's own data: picture, name, basic data, contact data, password
 * and the deletion of the account. On opening, the person is refreshed and the permission is
 * checked; the content appears only if both succeed. The cards receive the person as props and
 * load nothing themselves.
 */
import { StyleSheet, View } from 'react-native';

import { CargarArchivo } from '@/app/files';
import { SectionHomeScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useOnMount, useParameters } from '@/app/screen';
import { colores } from '@/app/ui';
import { GlobalData } from '@/core/store';
import { Text, VariantText } from '@/design-system';
import { AutenticacionAPIManager } from '@/services/publicToken';
import { refreshSignedInPerson } from '@/services/signedInPerson';

import { mayOpenMyData } from '../mayOpenMyData';
import { ProfilePicture } from '../photo/ProfilePicture';
import { usePhotoChange } from '../photo/usePhotoChange';
import { BasicData } from './BasicData';
import { ContactData } from './ContactData';
import { DeleteAccount } from './DeleteAccount';
import { Password } from './Password';

export function MisDatos({ navigation, route }: ScreenProps<'MisDatos'>) {
  const parameter = useParameters(GlobalData.StringConstants);
  // One message state serves the load, the change of the picture and the warning before the
  // deletion, so they share the single message of the screen.
  const messages = useMessage();
  const { photo, isSending, choose, picker } = usePhotoChange('MisDatos', messages);
  // Only a visit from Certificados returns to its own start screen; other values and missing
  // params lead to Home.
  const back = () => navigation.replace(route.params?.backScreen === 'Certificados' ? 'InicioCertificados' : 'Home');

  useOnMount(AutenticacionAPIManager);

  // A rejected refresh or permission check ends in error_interno. A refused permission is no
  // error, because mayOpenMyData already shows its own message.
  const { data: person, isLoading } = useLoad(
    async (_query, isCurrent) => {
      // isCurrent is handed on so that the refresh can tell whether this load still counts.
      const refreshed = await refreshSignedInPerson(isCurrent);
      // If the permission is refused, the result is false instead of a person, so neither the
      // picture nor the cards are rendered.
      return (await mayOpenMyData(navigation, messages)) && refreshed;
    },
    () => messages.showMessageAndLeave('error_interno', back),
  );

  // CargarArchivo stands beside the screen and gets its props from usePhotoChange, the same hook
  // that supplies choose for the picture. isLoading covers the person, isSending the new picture.
  return (
    <>
      <SectionHomeScreen
        navigation={navigation}
        name="MisDatos"
        screen="MisDatos"
        title={parameter('TXT_MIS_DATOS_TITLE')}
        onBack={back}
        {...{ isLoading, isSending }}
        message={messages.message}
        panelTopContent={person && <ProfilePicture photo={photo} onPress={choose} />}
      >
        {person && (
          <View style={styles.cards}>
            <Text align="center" variant={VariantText.h3} style={styles.name}>
              {person.datosBasicosGenericos.nombreCompleto}
            </Text>
            <BasicData navigation={navigation} person={person} />
            <ContactData navigation={navigation} person={person} />
            <Password navigation={navigation} />
            <DeleteAccount navigation={navigation} messages={messages} />
          </View>
        )}
      </SectionHomeScreen>
      <CargarArchivo {...picker} />
    </>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 20 },
  name: { color: colores.coloresPrimarios.azulArvelia1 },
});
