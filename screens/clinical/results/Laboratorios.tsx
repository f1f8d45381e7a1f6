/*
 * Lists one person's lab orders of the last two years, in pages and optionally limited to a
 * period. The orders are loaded once and kept whole; the period and the page merely select from
 * them while rendering, so filtering sends no request. Each card downloads its own order through
 * `useDownload`, which shares the network check and messages of the screen.
 */
import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';

import { CardBeneficiario, Paginador } from '@/app/cards';
import { type Period, PeriodFilter } from '@/app/forms';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useDownload, useLoad, useMessage, useOnMount, useParameters } from '@/app/screen';
import { EmptyText } from '@/app/ui';
import { ReportEvent } from '@/core/analytics';
import { Text } from '@/design-system';
import { dataOrThrow } from '@/services/answer';
import type { NamedMember } from '@/services/familyGroup';

import { PersonList } from '../PersonList';
import { CardLaboratorio } from './CardLaboratorio';
import { descargarOrden, type LabOrderRecord, obtenerLaboratorios } from './resultsService';

/**
 * With 11 orders, page 0 shows the indexes 0 to 9 and page 1 shows index 10. Pages count from zero
 * here.
 */
const PAGE_SIZE = 10;

/**
 * Drops the time, so that orders are compared by day. A missing `Fecha` becomes an empty text,
 * which dayjs parses as invalid; `dayjs(undefined)` would be the current moment, and the order
 * would pass as one of today.
 */
const dayOf = ({ Fecha }: LabOrderRecord) => dayjs(Fecha ?? '').startOf('day');

async function recentOrders(person: NamedMember): Promise<LabOrderRecord[]> {
  const orders: LabOrderRecord[] = await dataOrThrow((callback) => obtenerLaboratorios(person, callback));
  // The limit keeps the current time, while orders count from midnight. On 15 January 2027 at
  // 10:00, an order of 15 January 2025 is therefore left out and one of 16 January 2025 stays.
  const oldest = dayjs().subtract(2, 'year');
  // `isAfter` is false for invalid dates, so this also leaves out orders without a valid date.
  return orders.filter((order) => dayOf(order).isAfter(oldest));
}

export function Laboratorios({ navigation, route }: ScreenProps<'Laboratorios'>) {
  const { beneficiario } = route.params;
  const parameter = useParameters();
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const { isDownloading, download } = useDownload({ requireNetwork, showMessage });
  const list = useRef<FlatList>(null);
  // `undefined` means that no period is chosen. It also keeps the text for an empty filter result
  // from appearing when there is no filter.
  const [period, setPeriod] = useState<Period>();
  const [page, setPage] = useState(0);
  const back = () => goBackOr(navigation, 'InicioResultadosMedicos');

  useOnMount(() => void ReportEvent.reportarFirebase(46));

  const { data: orders = [], isLoading } = useLoad(
    async () => {
      if (!(await requireNetwork())) return undefined;
      const found = await recentOrders(beneficiario);
      // This is about the two years as a whole. A period without orders gets a text inside the
      // list instead, and the member stays on the screen.
      if (found.length === 0) showMessageAndLeave('no_laboratorios', back, { withHeader: false });
      return found;
    },
    () => showMessageAndLeave('error_interno', back),
  );
  // Both ends of the period are included. An order counts from midnight, so one made at 18:00 on
  // the last day still passes.
  const shown = period
    ? orders.filter((order) => !dayOf(order).isBefore(period.start) && !dayOf(order).isAfter(period.end))
    : orders;

  const open = ({ year_orden, modulo }: LabOrderRecord) =>
    download({
      fetch: async () => {
        const document = await dataOrThrow((callback) => descargarOrden(year_orden, modulo, callback));
        // Reached after the document has arrived, so a failed download isn't reported. `void` lets
        // the document open without waiting for the report.
        void ReportEvent.reportarFirebase(47);
        return document;
      },
      name: `laboratorio-${year_orden}`,
    });

  return (
    <InnerScreen
      title="Laboratorio"
      onBack={back}
      onClose={() => navigation.replace('InicioResultadosMedicos')}
      hasOwnScroller
      {...{ message, isLoading, isDownloading }}
    >
      <PersonList
        ref={list}
        page={shown.length > PAGE_SIZE ? page : undefined}
        nombre={beneficiario.nombre}
        data={shown.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE)}
        keyExtractor={({ fecha_impresion, ordnumero }, index) => `${fecha_impresion} ${ordnumero} ${index}`}
        renderItem={({ item }) => <CardLaboratorio order={item} onDownload={() => open(item)} />}
        ListHeaderComponent={
          <>
            <CardBeneficiario beneficiario={beneficiario} formatearNombre />
            <Text>{parameter('MSG_RES_MEDIC_INFO_LAB')}</Text>
            <PeriodFilter
              period={period}
              onChange={(days) => {
                setPeriod(days);
                // A shorter list may not have the current page. With two matches left, page 1
                // would slice from index 10 and show nothing.
                setPage(0);
              }}
            />
          </>
        }
        ListEmptyComponent={period && <EmptyText>{parameter('MSG_RES_MEDIC_FILTRADOS')}</EmptyText>}
        ListFooterComponent={
          <Paginador
            entradaDatos={shown}
            quantityItems={PAGE_SIZE}
            currentPage={page}
            cambiarPaginaActual={(next) => {
              setPage(next);
              // The same list stays mounted for the next page and would otherwise keep the scroll
              // position of the last one.
              list.current?.scrollToOffset({ offset: 0, animated: false });
            }}
          />
        }
      />
    </InnerScreen>
  );
}
