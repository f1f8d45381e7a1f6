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
  /** The maximum length of the filter's period, and how far back it can begin, in days. */
  longestPeriod?: number;
  emptyTexts: [all: string, inPeriod: string];
}

/** Lists a person's requests, and lets the member filter them by period. The filter hides requests without a date. */
export function RequestList<Entry extends { numeroSolicitud: string; fechaSolicitud?: Dayjs }>({
  member,
  title,
  entries,
  renderEntry,
  longestPeriod,
  emptyTexts,
}: RequestListProps<Entry>) {
  const [period, setPeriod] = useState<Period>();
  const isShown = ({ fechaSolicitud: day }: Entry) =>
    !period || (day && !day.isBefore(period.start) && !day.isAfter(period.end));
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
