/*
 * Shows the member cards of the chosen persons as pictures and offers them as one PDF. Loading
 * builds a query from the contract, its holder and the persons, and keeps it with the pictures, so
 * that the download asks for the same cards. A failed load ends at home, whereas a failed download
 * leaves the cards on the screen.
 */
import { StyleSheet } from 'react-native';

import { ButtonPersonalized } from '@/app/buttons';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useDownload, useLoad, useMessage, useOnMount, useParameters } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { Image, Text } from '@/design-system';
import { fetchMemberCardImages, fetchMemberCardPdf, type MemberCardImage } from '@/services/memberCards';
import { signedInMember } from '@/services/signedInMember';
import type { ContractBeneficiaryEntry } from '@/services/types';

import { cardHolder, memberName } from './contract';

/**
 * The identification of a picture can have letters before the number, so 'CC123' is matched to the
 * person with number '123' by its ending. A picture without a match is still shown, with the plain
 * label.
 */
function cardLabel({ identification }: MemberCardImage, persons: ContractBeneficiaryEntry[]): string {
  const owner = persons.find(({ numidentificacionbeneficiario: number }) => String(identification).endsWith(number));
  return owner ? `Carné de ${memberName(owner)}` : 'Carné';
}

export function MiCarne({ navigation, route }: ScreenProps<'MiCarne'>) {
  const { contrato, contratosSeleccionados } = route.params;
  const parameter = useParameters();
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const { isDownloading, download } = useDownload({ requireNetwork, showMessage });
  const goHome = () => navigation.replace('Home');

  useOnMount(() => void ReportEvent.reportarFirebase(57));

  const { data, isLoading } = useLoad(
    async () => {
      // Offline, the load ends without data, so neither cards nor the download button appear.
      if (!(await requireNetwork(goHome))) return undefined;
      const query = { contract: contrato, holder: await cardHolder(contrato), persons: contratosSeleccionados };
      return { query, carneList: await fetchMemberCardImages(query) };
    },
    () => showMessageAndLeave('error_carnet', goHome),
  );

  // The query comes from the loaded data, which exists whenever the button does.
  const handleDownload = async ({ query }: NonNullable<typeof data>) => {
    const { documentNumber } = await signedInMember();
    await download({
      fetch: () => fetchMemberCardPdf(query),
      name: `Carne_${contrato.numContrato}_${documentNumber}`,
      // The download is reported only if the document was really shown, not when it was merely
      // fetched.
      onShown: (isShown) => isShown && void ReportEvent.reportarFirebase(58),
      failure: 'error_carnet',
      viewFailure: 'error_download_carnet',
    });
  };

  return (
    <InnerScreen
      title="Mi carné"
      onBack={() => goBackOr(navigation, 'Home')}
      onClose={goHome}
      {...{ message, isLoading, isDownloading }}
    >
      {data && (
        <>
          <Text>{parameter('MSG_TITLE_MI_CARNE')}</Text>
          {data.carneList.map((carne, index) => (
            <Image
              key={index}
              src={{ uri: `data:image/png;base64,${carne.image}` }}
              alt={cardLabel(carne, contratosSeleccionados)}
              style={styles.card}
            />
          ))}
          <ButtonPersonalized title="DESCARGAR" onPress={() => handleDownload(data)} />
        </>
      )}
    </InnerScreen>
  );
}

/**
 * A picture from a data URI brings no layout size of its own, so the height follows from the
 * width: 320 wide gives 180 high.
 */
const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: 16 / 9, borderRadius: 12 },
});
