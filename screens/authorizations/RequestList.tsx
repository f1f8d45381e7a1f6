/*
 * Lists a member's requests under their card, with a filter by period. The period is kept here and
 * applied on each render, so the caller passes all entries and only decides how one is drawn.
 */
import type { Dayjs } from 'dayjs';
import { type ReactElement, useState } from 'react';

import { MemberCard } from '@/app/cards';
import { type Period, PeriodFilter } from '@/app/forms';
import type { ChosenMember } from '@/app/routes';
import { EmptyText, Heading, ScreenList } from '@/app/ui';

interface RequestListProps<Entry> {
  member: ChosenMember;
  title: string;
  /** Undefined while loading. */
  entries?: Entry[];
  renderEntry: (entry: Entry) => ReactElement;
  /** In days. Also limits how far back the period can begin. */
  longestPeriod?: number;
  /**
   * The second text is for a list that is empty while a period is chosen.
   */
  emptyTexts: [all: string, inPeriod: string];
}

export function RequestList<Entry extends { numeroSolicitud: string; fechaSolicitud?: Dayjs }>({
  member,
  title,
  entries,
  renderEntry,
  longestPeriod,
  emptyTexts,
}: RequestListProps<Entry>) {
  const [period, setPeriod] = useState<Period>();
  // Both ends of the period are included. An entry without a date appears only while no period is
  // chosen.
  const isShown = ({ fechaSolicitud: day }: Entry) =>
    !period || (day && !day.isBefore(period.start) && !day.isAfter(period.end));
  // The index makes the key unique even if a request number repeats. The document type is spelled
  // with dots, 'CC' as 'C.C'.
  return (
    <ScreenList
      data={entries?.filter(isShown)}
      keyExtractor={({ numeroSolicitud }, index) => `${numeroSolicitud} ${index}`}
      renderItem={({ item }) => renderEntry(item)}
      ListHeaderComponent={
        <>
          <MemberCard member={member} documentType={[...member.tipoDocumento].join('.')} />
          <PeriodFilter period={period} onChange={setPeriod} maxDays={longestPeriod} />
          <Heading>{title}</Heading>
        </>
      }
      ListEmptyComponent={entries && <EmptyText>{emptyTexts[period ? 1 : 0]}</EmptyText>}
    />
  );
}
