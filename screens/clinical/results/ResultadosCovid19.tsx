/*
 * Lists a person's COVID tests, newest first, and downloads the chosen ones as a single document.
 * The selection is a list of report identifiers held here; the cards and the "select all" row both
 * derive their ticks from it and change it. The same identifiers make up the download request and
 * the name of the file.
 */
import dayjs from 'dayjs';
import { useState } from 'react';

import { ButtonPersonalized } from '@/app/buttons';
import { CheckBoxRow, toggleItem } from '@/app/forms';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useDownload, useLoad, useMessage, useOnMount, useParameters } from '@/app/screen';
import { ScreenList } from '@/app/ui';
import { ReportEvent } from '@/core/analytics';
import { TITULO_RESULTADOS_COVID_19 } from '@/core/constants';
import { Text } from '@/design-system';
import { dataOrThrow } from '@/services/answer';

import { CardCovid } from './CardCovid';
import { consultarResultadosCovid, type CovidReportRecord, descargarResultadosCovid } from './resultsService';

/**
 * A missing or invalid date gives NaN, which would make the comparison in the sort meaningless. As
 * 0 it counts as 1970, so such reports end up after those with a recent date.
 */
const day = ({ effective }: CovidReportRecord) =>
  dayjs(effective ?? '')
    .startOf('day')
    .valueOf() || 0;

/** No route opens this screen yet. It takes the same parameters as "Laboratorios". */
export function ResultadosCovid19({ navigation, route }: ScreenProps<'Laboratorios'>) {
  const { beneficiario } = route.params;
  const parameter = useParameters();
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const { isDownloading, download } = useDownload({ requireNetwork, showMessage });
  // Keeps the order in which reports were ticked, not the order on the screen, and that order
  // reaches the request and the file name.
  const [selected, setSelected] = useState<string[]>([]);
  const back = () => goBackOr(navigation, 'InicioResultadosMedicos');

  useOnMount(() => void ReportEvent.reportarFirebase(48));

  const { data: reports = [], isLoading } = useLoad(
    async () => {
      const found: CovidReportRecord[] = await dataOrThrow((callback) =>
        consultarResultadosCovid(beneficiario, callback),
      );
      if (found.length === 0) showMessageAndLeave('no_resultados_covid', back);
      // Comparing the second against the first puts the latest day on top: a test of 2022 comes
      // before one of 2020. Tests of the same day keep the order of the response, since times are
      // dropped.
      return found.sort((one, other) => day(other) - day(one));
    },
    () => showMessageAndLeave('error_interno', back),
  );
  // Comparing lengths is enough because the selection is filled from the identifiers of these
  // reports. Both lengths are 0 when there are no reports, but then the list with this checkbox
  // isn't rendered.
  const isAllSelected = selected.length === reports.length;

  // Works from the latest state, so quick presses in a row don't overwrite each other.
  const toggle = (id: string) => setSelected((last) => toggleItem(last, id));

  const open = () =>
    download({
      fetch: async () => {
        // One request covers the whole selection. The button is disabled while nothing is
        // selected, so the list isn't empty here.
        const body = await dataOrThrow((callback) => descargarResultadosCovid(selected, callback));
        // Counts downloads that succeeded, since a failed request has thrown before this line.
        void ReportEvent.reportarFirebase(49);
        return body.diagnosticReportPdf;
      },
      name: `resultados-${selected.join(',')}`,
    });

  return (
    <InnerScreen
      title={TITULO_RESULTADOS_COVID_19}
      onBack={back}
      onClose={() => navigation.replace('InicioResultadosMedicos')}
      hasOwnScroller
      {...{ message, isLoading, isDownloading }}
    >
      {reports.length > 0 && (
        <ScreenList
          data={reports}
          keyExtractor={({ identifier }) => identifier}
          renderItem={({ item }) => (
            <CardCovid
              report={item}
              isSelected={selected.includes(item.identifier)}
              onPress={() => toggle(item.identifier)}
            />
          )}
          ListHeaderComponent={
            <>
              <Text>{parameter('MSG_TOP_RESULTADOS_COVID')}</Text>
              <CheckBoxRow
                label="Seleccionar todos"
                isChecked={isAllSelected}
                onPress={() => setSelected(isAllSelected ? [] : reports.map(({ identifier }) => identifier))}
              />
            </>
          }
          ListFooterComponent={<ButtonPersonalized title="DESCARGAR" disabled={selected.length === 0} onPress={open} />}
        />
      )}
    </InnerScreen>
  );
}
