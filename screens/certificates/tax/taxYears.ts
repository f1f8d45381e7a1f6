import dayjs from 'dayjs';

import type { HeldContract } from '@/services/types';

import { lastYearOf, yearOf } from '../years';

interface Terms {
  firstYear: number;
  /** The release day of last year's certificates, as -MM-DD. Missing if they are not released yet. */
  releaseDay?: string;
}

const yearsOf = ({ caratula }: HeldContract) => ({
  start: yearOf(caratula.fechaInicioVigencia),
  end: lastYearOf(caratula.fechaFinVigencia),
});

/** After the release day, even a contract that ended long ago offers all years up to the year before last. */
export function taxYears(contracts: HeldContract[], { firstYear, releaseDay }: Terms): number[] {
  const now = dayjs();
  const thisYear = now.year();
  const isReleased = Boolean(releaseDay) && dayjs(`${thisYear}${releaseDay}`).isBefore(now);

  const lastYear = (end: number) => {
    if (end === thisYear - 1) return end;
    if (!isReleased) return Math.min(end, thisYear - 2);
    return end >= thisYear ? thisYear - 1 : thisYear - 2;
  };
  const years = contracts.map(yearsOf).flatMap(({ start, end }) => {
    const first = Math.max(start, firstYear);
    return Array.from({ length: Math.max(0, lastYear(end) - first + 1) }, (_year, index) => first + index);
  });
  return [...new Set(years)].sort((one, other) => one - other);
}

export const contractsOfYear = (contracts: HeldContract[], year: number): HeldContract[] =>
  contracts.filter((contract) => {
    const { start, end } = yearsOf(contract);
    return start <= year && year <= end;
  });
