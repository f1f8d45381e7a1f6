import { useState } from 'react';

import { Paginador } from '@/app/cards';
import { InnerScreen } from '@/app/frame';
import { BannerInformativo, colores, outline, ScreenList, SvgImage } from '@/app/look';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useOnOpen } from '@/app/screen';
import { AutenticacionAPIManager } from '@/services/publicToken';

import { close, editedPerson, goBack } from '../editor';
import { CardHistorico } from './CardHistorico';
import { recentChanges } from './recentChanges';

const PAGE = 6;

/** What has become of the changes that were asked for in somebody's basic data. */
export function HistoricoDatos({ navigation, route: { params } }: ScreenProps<'HistoricoDatos'>) {
  const { message, leaveAfter, hasNetwork } = useMessage();
  const [page, setPage] = useState(0);
  const back = () => goBack(navigation, params, 'MisDatos');

  useOnOpen(AutenticacionAPIManager);

  const { data: novelties = [], isLoading } = useLoad(
    async () => {
      const { person } = await editedPerson(params);
      if (!(await hasNetwork(back))) return undefined;
      const found = await recentChanges(person.datosBasicosGenericos.codigo);
      if (found.length === 0) leaveAfter('no_resultados_services', back);
      return found;
    },
    () => leaveAfter('error_interno', back),
  );

  return (
    <InnerScreen
      title="Información básica"
      onBack={back}
      onClose={() => close(navigation, params)}
      hasOwnScroller
      {...{ message, isLoading }}
    >
      {novelties.length > 0 && (
        <ScreenList
          // Each page begins at its top.
          key={page}
          data={novelties.slice(page * PAGE, (page + 1) * PAGE)}
          keyExtractor={({ codNovedad }) => String(codNovedad)}
          renderItem={({ item }) => <CardHistorico {...item} />}
          ListHeaderComponent={<BannerInformativo icon={<SvgImage fileSvg={icon} />} title="Histórico" />}
          ListFooterComponent={
            <Paginador entradaDatos={novelties} quantityItems={PAGE} currentPage={page} cambiarPaginaActual={setPage} />
          }
        />
      )}
    </InnerScreen>
  );
}

const icon = outline('Fileimport', colores.coloresPrimarios.azulArvelia4);
