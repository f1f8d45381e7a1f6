/*
 * Shows the recent change requests of the signed-in member, or of the person in the route params,
 * as a paged list of cards. The load finds the person, checks the network and then fetches the
 * requests. An empty history and a failure each show a message that leads back.
 */
import { PagedList } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useOnMount } from '@/app/screen';
import { colores, ListNotice, svgIcon, SvgImage } from '@/app/ui';
import { AutenticacionAPIManager } from '@/services/publicToken';

import { close, editedPerson, goBack } from '../editor';
import { CardHistorico } from './CardHistorico';
import { recentChanges } from './recentChanges';

export function HistoricoDatos({ navigation, route: { params } }: ScreenProps<'HistoricoDatos'>) {
  const { message, showMessageAndLeave, requireNetwork } = useMessage();
  // Shared by the back button and the messages, so each of these ways out leads to the same
  // screen.
  const back = () => goBack(navigation, params, 'MisDatos');

  useOnMount(AutenticacionAPIManager);

  const { data: novelties = [], isLoading } = useLoad(
    async () => {
      const { person } = await editedPerson(params);
      // Without a network the load ends with undefined instead of an error, so error_interno is
      // not shown as well.
      if (!(await requireNetwork(back))) return undefined;
      const found = await recentChanges(person.datosBasicosGenericos.codigo);
      // An empty history is no failure: it has its own message, and the empty result keeps the
      // list from rendering.
      if (found.length === 0) showMessageAndLeave('no_resultados_services', back);
      return found;
    },
    () => showMessageAndLeave('error_interno', back),
  );

  // The list is rendered only when it has entries, so its header doesn't appear during loading or
  // behind a message.
  return (
    <InnerScreen
      title="Información básica"
      onBack={back}
      onClose={() => close(navigation, params)}
      hasOwnScroller
      {...{ message, isLoading }}
    >
      {novelties.length > 0 && (
        <PagedList
          data={novelties}
          keyExtractor={({ codNovedad }) => String(codNovedad)}
          renderItem={({ item }) => <CardHistorico {...item} />}
          ListHeaderComponent={<ListNotice icon={<SvgImage fileSvg={icon} />} title="Histórico" />}
        />
      )}
    </InnerScreen>
  );
}

/**
 * Created when the module loads, thus before the first render, although it stands below the
 * component.
 */
const icon = svgIcon('Fileimport', colores.coloresPrimarios.azulArvelia4);
